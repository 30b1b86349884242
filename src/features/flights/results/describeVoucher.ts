import { unixDateFormatter, unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import { aviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { areAllPropertiesFalsy } from '../../../ui/utilities/areAllPropertiesFalsy';
import type { FlightVoucher } from '../links/flightVoucher';

type VoucherDescription = { offer: string; code: string; lastDay?: string };

/** A link can bring anything. What makes no voucher gives nothing. */
export function describeVoucher(voucher: FlightVoucher | null | undefined): VoucherDescription | undefined {
  if (!voucher || areAllPropertiesFalsy(voucher)) {
    return undefined;
  }
  const { amount, threshold, currency, code, expirationDate } = voucher;
  try {
    const [discount, lowestPrice] = [amount, threshold].map((value) =>
      aviqorPriceFormatter.formatPrice(
        localizedTranslationRepository.getCurrentDeviceLocale(),
        String(currency),
        Number(value) || 0,
      ),
    );
    return {
      offer: getLocalizedWithPlaceHoldersValueFor('app.welcome_voucher.body', [discount, lowestPrice]),
      code: String(code),
      lastDay: formatLastDay(expirationDate),
    };
  } catch {
    // There is no such currency.
    return undefined;
  }
}

/** Links write days as "20221231", which may arrive as a number. Other numbers are unix seconds. */
function formatLastDay(date: string | number): string | undefined {
  const text = String(date);
  const isDay = typeof date === 'string' || unixDateFormatterUtc.formatToYearMonthDay(text) === text;
  const lastDay = isDay
    ? unixDateFormatterUtc.formatToDayMonthYear(text)
    : unixDateFormatter.formatToDayMonthYear(date);
  return /^\d/.test(lastDay) ? lastDay : undefined;
}
