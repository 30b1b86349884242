import { CurrencyFormatter } from './currencyFormatter';

/** Writes every price that the app shows. Amounts are in major units: euros, not cents. */
export class AviqorPriceFormatter {
  /** Keeps the currency's decimals where they count: 12, 12.5, 12.34. */
  formatPrice(locale: string, currency: string, amount: number | string, minimumFractionDigits = 0): string {
    return new CurrencyFormatter(locale, currency, { minimumFractionDigits }).formatNumber(amount);
  }

  formatPriceWithoutDecimals(locale: string, currency: string, amount: number | string): string {
    return new CurrencyFormatter(locale, currency).formatNumberToFloor(amount);
  }
}

export const aviqorPriceFormatter = new AviqorPriceFormatter();
