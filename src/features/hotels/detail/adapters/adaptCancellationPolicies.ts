import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import { isMoment } from '../../../../core/services/dates/isMoment';
import type { AviqorPriceFormatter } from '../../../../core/services/price/aviqorPriceFormatter';
import { keepCalendarDay } from '../../../search/model/keepCalendarDay';
import type { RoomMealPlan } from '../../hotelDetailRecords';
import { type CancellationPeriodReply, FREE_CANCELLATION } from '../backEnd/pricingReply';
import { CancellationType } from '../roomVocabulary';

/** Fees come in hundredths, whatever the scale of the prices beside them. */
const FEE_UNIT = 100;

export type AdaptCancellationPolicies = (
  periods: readonly CancellationPeriodReply[],
  language: string,
  currency: string,
) => Pick<RoomMealPlan, 'cancellationFees' | 'cancellationPolicy'>;

export function _adaptCancellationPolicies(
  priceFormatter: Pick<AviqorPriceFormatter, 'formatPriceWithoutDecimals'>,
  dateConverter: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  periods: readonly CancellationPeriodReply[],
  language: string,
  currency: string,
): ReturnType<AdaptCancellationPolicies> {
  const readStart = (text: string) => {
    const start = dateConverter.convertFromFullDate(text);
    // A day that comes without a time, or with one in no zone, is the same one everywhere.
    return isMoment(text) ? start : keepCalendarDay(start);
  };
  const sorted = [...periods].sort((a, b) =>
    a.range.from === b.range.from ? 0 : a.range.from < b.range.from ? -1 : 1,
  );
  const isRefundable = sorted[0]?.type === FREE_CANCELLATION;
  const cancellationFees = sorted.slice(isRefundable ? 1 : 0).map(({ range, amount }) => {
    const fee = (amount ?? 0) / FEE_UNIT;
    return {
      from: readStart(range.from),
      amountRaw: fee,
      amount: priceFormatter.formatPriceWithoutDecimals(language, currency, fee),
    };
  });
  return {
    cancellationFees,
    cancellationPolicy: {
      type: isRefundable ? CancellationType.Refundable : CancellationType.NonRefundable,
      upTo: cancellationFees[0]?.from,
    },
  };
}

export const adaptCancellationPolicies: AdaptCancellationPolicies = withDependencies(
  _adaptCancellationPolicies,
  ServiceKeys.PriceFormatter,
  ServiceKeys.DateToUnixConverter,
);
