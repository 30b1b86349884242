/** Their signs say little abroad ("$", "kr"), so the code stands in the sign's place. */
const CURRENCIES_SHOWN_BY_CODE: readonly string[] = [
  'ARS',
  'AUD',
  'CAD',
  'USD',
  'DKK',
  'ISK',
  'NOK',
  'SEK',
  'CLP',
  'COP',
  'MXN',
  'RON',
];

const customLabels: Readonly<Partial<Record<string, string>>> = {
  CLP: 'CLP $',
  COP: 'COP $',
  MXN: 'MXN $',
  RON: 'Lei',
};

/** Making a format takes a hundred times as long as using it, and a page of results shows hundreds of prices. */
const formats = new Map<string, Intl.NumberFormat>();

type FormatPart = { type: string; value: string };

function readAmount(amount: number | string): number {
  return typeof amount === 'number' ? amount : Number.parseFloat(amount);
}

/** Writes amounts of one currency in the form of one locale ("en-GB" or "en_GB"). */
export class CurrencyFormatter {
  private readonly locale: string;
  private readonly minimumFractionDigits: number | undefined;

  constructor(
    locale: string,
    private readonly currency: string,
    options: { minimumFractionDigits?: number } = {},
  ) {
    this.locale = locale.replace('_', '-');
    this.minimumFractionDigits = options.minimumFractionDigits;
  }

  formatNumber(amount: number | string): string {
    return this.format(readAmount(amount), this.minimumFractionDigits);
  }

  /** Without decimals, and never more than the amount. */
  formatNumberToFloor(amount: number | string): string {
    return this.format(Math.floor(readAmount(amount)), 0);
  }

  formatNumberToParts(amount: number | string): FormatPart[] {
    const format = this.createFormat(this.minimumFractionDigits);
    if (!format.formatToParts) {
      return [{ type: 'literal', value: this.formatNumber(amount) }];
    }
    return format
      .formatToParts(readAmount(amount))
      .map(({ type, value }) => ({ type, value: type === 'currency' ? this.label(value) : value }));
  }

  private format(amount: number, minimumFractionDigits: number | undefined): string {
    return this.label(this.createFormat(minimumFractionDigits).format(amount));
  }

  private label(text: string): string {
    const label = customLabels[this.currency];
    return label === undefined ? text : text.replace(this.currency, () => label);
  }

  private createFormat(minimumFractionDigits: number | undefined): Intl.NumberFormat {
    const key = [this.locale, this.currency, minimumFractionDigits].join();
    const known = formats.get(key);
    if (known) {
      return known;
    }
    const format = new Intl.NumberFormat(this.locale, {
      style: 'currency',
      currency: this.currency,
      currencyDisplay: CURRENCIES_SHOWN_BY_CODE.includes(this.currency) ? 'code' : 'symbol',
      minimumFractionDigits,
    });
    formats.set(key, format);
    return format;
  }
}
