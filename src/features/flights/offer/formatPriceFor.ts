import { aviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import type { PriceAmount } from '../flightFilterVocabulary';

const MINIMUM_FRACTION_DIGITS = 2;

/** Infants cost as much as everyone else here. */
export const formatPriceFor = (
  { currencyCode, amountAsNumber, decimalDigits }: PriceAmount,
  travellers: number,
): string =>
  aviqorPriceFormatter.formatPrice(
    localizedTranslationRepository.getCurrentDeviceLocale(),
    currencyCode,
    (amountAsNumber * travellers) / 10 ** decimalDigits,
    MINIMUM_FRACTION_DIGITS,
  );
