import type { AviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { CheckoutFareService } from './checkoutFare';
import { type CartFare, type CartFareItem, readAmount } from './flightCartFaresReply';

type Row = { type: string; label: string };

/** Amounts under these names are the price of a service that the fare leaves out. */
const PRICES = ['amount', 'amountPerTraveller'];

export class FlightCartFaresServicesAdapter {
  constructor(
    private readonly translations: Pick<LocalizedTranslationRepository, 'getCurrentDeviceLocale'>,
    private readonly priceFormatter: Pick<AviqorPriceFormatter, 'formatPrice'>,
  ) {}

  /**
   * The services of every fare, in the fares' order. All fares list what the richest one does, so that they can be
   * compared row by row.
   */
  adapt(
    fares: readonly Pick<CartFare, 'items'>[],
    dictionary: Readonly<Record<string, unknown>>,
  ): (CheckoutFareService[] | null)[] {
    const richest = fares.reduce<readonly CartFareItem[] | undefined>(
      (most, { items }) => (items && items.length > (most?.length ?? -1) ? items : most),
      undefined,
    );
    if (!richest) {
      return fares.map(() => null);
    }
    const rows = richest.map(({ type }): Row => {
      const label = dictionary[`fare.item.${type}.title`];
      return { type, label: typeof label === 'string' && label ? label : type };
    });
    return fares.map(({ items = [] }) => this.includedServicesForItems(rows, items));
  }

  private includedServicesForItems(
    rows: readonly Row[],
    items: readonly CartFareItem[],
  ): CheckoutFareService[] {
    return rows.map(({ type, label }) => {
      const item = items.find((candidate) => candidate.type === type);
      return new CheckoutFareService(
        label,
        this.isServiceIncluded(item),
        item?.description && !item.metaData ? null : this.getServiceCostLabel(item),
        item?.legalDisclaimer ? `* ${item.legalDisclaimer}` : null,
      );
    });
  }

  private isServiceIncluded(item: CartFareItem | undefined): boolean {
    return Boolean(item && !PRICES.some((name) => item.metaData && name in item.metaData));
  }

  private getServiceCostLabel(item: CartFareItem | undefined): string | null {
    const text = item?.description?.traveller;
    if (!text) {
      return this.isServiceIncluded(item) ? null : getLocalizedValueFor('app.general.not_included');
    }
    const filled = Object.entries(item.metaData ?? {}).reduce(
      (label, [name, amount]) =>
        label.replace(`\${${name}}`, (placeholder) => this.format(amount) ?? placeholder),
      text,
    );
    return `${filled}${item.legalDisclaimer ? ' *' : ''}`.trim();
  }

  private format(amount: unknown): string | undefined {
    try {
      const { value, currency, scale } = readAmount(amount);
      const locale = this.translations.getCurrentDeviceLocale();
      return this.priceFormatter.formatPrice(locale, currency, value / 10 ** scale, scale);
    } catch {
      return undefined;
    }
  }
}
