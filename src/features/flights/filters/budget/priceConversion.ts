/*
 * Converts prices to whole units and back; the rounding is not undone: with two decimal digits
 * 12340 becomes 123, then 12300.
 */
import type { PriceAmount } from '../../flightFilterVocabulary';

/** In whole currency units. */
export const fromPriceToNumber = ({ amountAsNumber, decimalDigits }: PriceAmount): number =>
  Math.round(amountAsNumber / 10 ** decimalDigits);

export const fromNumberToPrice = (
  units: number,
  decimalDigits: number,
  currencyCode: string,
): PriceAmount => ({
  amountAsNumber: units * 10 ** decimalDigits,
  currencyCode,
  decimalDigits,
});
