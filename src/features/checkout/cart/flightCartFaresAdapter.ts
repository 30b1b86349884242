import { adaptReadable } from '../../../core/adaptReadable';
import { isRecord } from '../../../core/isRecord';
import type { AviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import type { CheckoutPrice } from '../../flights/checkoutFlight';
import { FlightPriceType } from '../../flights/flightPriceType';
import { CartProductType } from './cartProductParameterBuilders';
import {
  CheckoutFare,
  type CheckoutFareAmount,
  CheckoutFareRank,
  type CheckoutFareService,
} from './checkoutFare';
import { type CartAmount, type CartFare, readAmount, readFare, requirePrice } from './flightCartFaresReply';
import type { FlightCartFaresServicesAdapter } from './flightCartFaresServicesAdapter';

export class FlightCartFaresAdapter {
  static readonly ranks: Readonly<Partial<Record<string, CheckoutFareRank>>> = {
    FLYFLEX: CheckoutFareRank.flexible,
    PLATINUM: CheckoutFareRank.premium,
  };

  constructor(
    private readonly translations: Pick<LocalizedTranslationRepository, 'getCurrentDeviceLocale'>,
    private readonly priceFormatter: Pick<AviqorPriceFormatter, 'formatPrice'>,
    private readonly servicesAdapter: Pick<FlightCartFaresServicesAdapter, 'adapt'>,
  ) {}

  /** From the plainest fare to the best. A cart that sells none, or none that can be read, has the flight as it is. */
  adapt(faresReply: unknown, summary: unknown, priceType: string = FlightPriceType.standard): CheckoutFare[] {
    const { fares, dictionary }: Record<string, unknown> = isRecord(faresReply) ? faresReply : {};
    const readable = this.readFares(fares);
    return readable.length > 0
      ? this.adaptFares(readable, isRecord(dictionary) ? dictionary : {}, priceType)
      : [this.adaptDefault(summary, priceType)];
  }

  /** Without a sign. */
  adaptAsDifference({ amountAsNumber, currencyCode, decimalDigits }: CheckoutFareAmount): string {
    return this.formatAmount({
      value: Math.abs(amountAsNumber),
      currency: currencyCode,
      scale: decimalDigits,
    });
  }

  private adaptDefault(summary: unknown, priceType: string): CheckoutFare {
    const price = this.getFlightPriceFromCart(summary, priceType);
    const text = this.formatAmount(price);
    return new CheckoutFare(
      null,
      null,
      getLocalizedValueFor('app.flight.checkout.fares.option.classic.name'),
      { currencyCode: price.currency, amountAsNumber: 0, decimalDigits: price.scale },
      adaptPrice(priceType, price, text, { amount: text, currency: price.currency }),
      CheckoutFareRank.classic,
      false,
      null,
      null,
    );
  }

  private adaptFares(
    fares: readonly CartFare[],
    dictionary: Readonly<Record<string, unknown>>,
    priceType: string,
  ): CheckoutFare[] {
    const ranked = fares.toSorted(
      (fare, other) => this.rankForString(fare.code) - this.rankForString(other.code),
    );
    const recommended = this.findRecommendedPosition(ranked);
    const services = this.servicesAdapter.adapt(ranked, dictionary);
    return ranked.map((fare, index) =>
      this.createFareForJson(fare, priceType, index === recommended, services[index]),
    );
  }

  /** One fare that can't be read doesn't take the others away. */
  private readFares(fares: unknown): CartFare[] {
    return adaptReadable(Array.isArray(fares) ? fares : [], readFare, 'adaptFares').flat();
  }

  private createFareForJson(
    { id, code, name, cost, termsAndConditionsUrl }: CartFare,
    priceType: string,
    isRecommended: boolean,
    services: readonly CheckoutFareService[] | null,
  ): CheckoutFare {
    const { product, totalCostNoPayFees: total, totalCostNoPayFeesPerTraveller: perTraveller } = cost;
    return new CheckoutFare(
      id,
      null,
      name,
      { currencyCode: product.currency, amountAsNumber: product.value, decimalDigits: product.scale },
      adaptPrice(priceType, perTraveller, this.formatAmount(perTraveller), {
        amount: this.formatAmount(total),
        currency: total.currency,
      }),
      this.rankForString(code),
      isRecommended,
      services,
      termsAndConditionsUrl,
    );
  }

  private findRecommendedPosition(fares: readonly CartFare[]): number {
    if (fares.length < 2) {
      return -1;
    }
    const positionOf = (rank: CheckoutFareRank) =>
      fares.findIndex(({ code }) => this.rankForString(code) === rank);
    const flexible = positionOf(CheckoutFareRank.flexible);
    return flexible === -1 ? positionOf(CheckoutFareRank.premium) : flexible;
  }

  private rankForString(code = ''): CheckoutFareRank {
    return FlightCartFaresAdapter.ranks[code] ?? CheckoutFareRank.classic;
  }

  /** For one traveller, rounded down. */
  private getFlightPriceFromCart(summary: unknown, priceType: string): CartAmount {
    const { products, travellers }: Record<string, unknown> = isRecord(summary) ? summary : {};
    const flight = (Array.isArray(products) ? products : []).find(
      (product) => isRecord(product) && product.type === CartProductType.Flight,
    );
    const price = readAmount(flight?.detail?.itinerary?.costDetailsByProgram?.[priceType]?.total);
    if (!Array.isArray(travellers) || !travellers.length) {
      throw new Error('A cart without travellers');
    }
    return requirePrice({ ...price, value: Math.floor(price.value / travellers.length) });
  }

  private formatAmount({ value, currency, scale }: CartAmount): string {
    const locale = this.translations.getCurrentDeviceLocale();
    return this.priceFormatter.formatPrice(locale, currency, value / 10 ** scale, scale);
  }
}

const adaptPrice = (
  typeCode: string,
  { currency, value, scale }: CartAmount,
  text: string,
  netPrice: CheckoutPrice['netPrice'],
): CheckoutPrice => ({
  typeCode,
  currencyCode: currency,
  amountAsNumber: value,
  decimalDigits: scale,
  displayTotalValue: text,
  displayValue: text,
  netPrice,
});
