import type { Resource } from '../../../core/resource';
import type { CheckoutFlight, CheckoutPrice } from '../../flights/checkoutFlight';
import type { FunnelId } from '../../flights/tracking/flightFunnelTrackingVocabulary';
import type { FlightSearchPreferences } from '../../search/model/searchRecords';
import type { CartConfiguration } from '../cart/cartConfiguration';
import type { CheckoutContactInfo } from '../cart/checkoutContactInfo';
import type { CheckoutFare } from '../cart/checkoutFare';
import type { Traveller } from '../cart/traveller';

export type FlightFunnelCartState = {
  /** Chosen on the results; it costs what its cart says once the fares are known. */
  flight: CheckoutFlight | null;
  /** Of the chosen kind of fare, for one traveller. */
  flightPrice: CheckoutPrice | null;
  priceType: string | null;
  /** Null while a cart is being made, nothing after a checkout was left. */
  cartId: string | null | undefined;
  /** Address of the cart's payment page. */
  checkoutUrl: string | null;
  /** What the cart has to know. Null when its service had nothing to say. */
  cartConfiguration: Resource<CartConfiguration | null>;
  /** The error is a `FlightError` or `NO_ANSWER`. */
  cartQuotation: Resource<true>;
};

export type FlightFunnelCartActions = {
  chooseFlight(flight: CheckoutFlight): void;
  /** A kind of fare that the flight isn't sold at leaves no price. */
  chooseFlightPriceType(priceType: string): void;
  /** Settles once the cart is quoted, or has failed. */
  createCart(
    searchPreferences: Pick<FlightSearchPreferences, 'adultsNumber' | 'children'> | undefined,
    searchId: FunnelId,
    appSearchId: FunnelId,
    clickId: FunnelId,
  ): Promise<void>;
  quoteCart(searchId: FunnelId, appSearchId: FunnelId, clickId: FunnelId): Promise<void>;
  clearCartId(): void;
};

export type FlightFunnelTravellersState = {
  /** Last sent to the cart; the error is a `FlightFunnelFailure`. */
  contactInfo: Resource<CheckoutContactInfo>;
  /** Likewise, in the order of the forms. */
  travellers: Resource<Traveller[]>;
};

export type FlightFunnelTravellersActions = {
  /** True once the cart has taken the details. */
  addContactInfo(
    contactInfo: CheckoutContactInfo,
    searchId: FunnelId,
    appSearchId: FunnelId,
    clickId: FunnelId,
  ): Promise<boolean>;
  /** Waits for the cart's quotation first. */
  addTravellers(
    travellers: readonly Traveller[],
    searchId: FunnelId,
    appSearchId: FunnelId,
    clickId: FunnelId,
  ): Promise<boolean>;
  clearContactInfoErrors(): void;
  clearContactInfoErrorByType(type: string): void;
  clearTravellersErrors(): void;
  clearTravellersErrorByType(type: string): void;
  /** For a step that closes: what its forms hold is there when it opens again, without any error. */
  keepTravellers(travellers: readonly Traveller[]): void;
};

export type FlightFunnelFaresState = {
  /** From the plainest to the best. */
  fares: Resource<CheckoutFare[]>;
  /** The one in the cart. */
  selectedFare: Resource<CheckoutFare | undefined>;
  /** By how much the flight's price has changed since the results, as a text without a sign. */
  priceDifference: string | null;
  hasPriceIncreased: boolean;
};

export type FlightFunnelFaresActions = {
  loadFares(searchId: FunnelId, clickId: FunnelId, appSearchId: FunnelId): Promise<void>;
  /** Instead of the fares, where nobody chooses one: the flight as it is, at the price that the cart has for it. */
  loadFlightPrice(searchId: FunnelId, clickId: FunnelId, appSearchId: FunnelId): Promise<void>;
  /** Puts the fare into the cart, in the place of another one. True once that is done. */
  addFare(fare: CheckoutFare, searchId: FunnelId, clickId: FunnelId, appSearchId: FunnelId): Promise<boolean>;
};

export type FlightFunnelState = FlightFunnelCartState &
  FlightFunnelCartActions &
  FlightFunnelTravellersState &
  FlightFunnelTravellersActions &
  FlightFunnelFaresState &
  FlightFunnelFaresActions;
