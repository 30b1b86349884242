import type { CheckoutFlight, CheckoutPrice } from '../../flights/checkoutFlight';
import type { PriceAmount } from '../../flights/flightFilterVocabulary';
import { FlightPriceType } from '../../flights/flightPriceType';
import { flightHelper } from '../../flights/offer/flightHelper';

/** Minor units, with a sign. */
export type CheckoutFareAmount = PriceAmount & { currencyCode: string };

export enum CheckoutFareRank {
  classic = 0,
  flexible = 1,
  premium = 2,
}

/** What a fare includes, or sells beside it. */
export class CheckoutFareService {
  constructor(
    readonly label: string,
    readonly included: boolean,
    readonly costLabel: string | null,
    readonly disclaimer: string | null,
  ) {}
}

/** A way to buy the chosen flight, with more or fewer services. */
export class CheckoutFare {
  /** One unit of the currency: smaller changes of a price aren't told. */
  static readonly PRICE_UPDATED_THRESHOLD = 1;

  constructor(
    /** None for the flight as it is, which is no product of its own in the cart. */
    readonly externalId: string | null,
    /** Given by the cart once the fare was added. */
    readonly cartProductId: string | null,
    readonly name: string,
    /** What the fare itself adds. */
    readonly farePrice: CheckoutFareAmount,
    /** Flight and fare for one traveller. */
    readonly totalPrice: CheckoutPrice,
    readonly rank: CheckoutFareRank,
    readonly isRecommended: boolean,
    readonly includedServices: readonly CheckoutFareService[] | null,
    readonly termsAndConditionsUrl: string | null,
  ) {}

  cloneWithCartId(productId: string | null): CheckoutFare {
    return new CheckoutFare(
      this.externalId,
      productId,
      this.name,
      this.farePrice,
      this.totalPrice,
      this.rank,
      this.isRecommended,
      this.includedServices,
      this.termsAndConditionsUrl,
    );
  }

  /** By how much the fare costs more or less than the flight did, both for one traveller. */
  getPriceDifference(
    flight: Pick<CheckoutFlight, 'priceToShow' | 'otherPrices'> | null,
    priceType: string = FlightPriceType.standard,
  ): CheckoutFareAmount | undefined {
    const { currencyCode, decimalDigits, ...price } = this.totalPrice;
    const flightPrice = flightHelper.getFlightPriceBasedOnType(priceType, flight);
    if (!flightPrice) {
      return undefined;
    }
    // Whole minor units: the difference of 101.10 and 100.10 is a little more than 1 otherwise.
    const unit = 10 ** decimalDigits;
    const amountAsNumber =
      price.amountAsNumber - Math.round(flightHelper.getFlightPriceValue(flightPrice) * unit);
    return Math.abs(amountAsNumber) > CheckoutFare.PRICE_UPDATED_THRESHOLD * unit
      ? { currencyCode, amountAsNumber, decimalDigits }
      : undefined;
  }
}
