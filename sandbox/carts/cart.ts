import type { FlightSearch } from '../flights/flightSearches';
import { inMarket, type Market } from '../flights/market';
import type { Offer } from '../flights/offers';
import { type FareCode, priceFor } from '../flights/prices';
import type { BoughtStay } from '../pages/bought';
import type { Contact } from '../pages/orders';
import type { TripTraveller } from '../trips/bookedTrip';
import { randomFor } from '../world/random';
import type { TravellerType } from '../world/travellers';

/** A way to buy the flight, with more or fewer services. */
export interface CartFare {
  readonly id: string;
  readonly code: 'CLASSIC' | 'FLYFLEX' | 'PLATINUM';
  readonly name: string;
  readonly hasCheckedBag: boolean;
}

/** A flight in a cart, with the search it comes from: the cart outlives that. */
interface FlightProduct {
  readonly productId: string;
  readonly search: FlightSearch;
  readonly offer: Offer;
}

/** What somebody is about to pay in the app. */
export interface Cart {
  readonly id: string;
  readonly market: Market;
  /** Adults first, infants last. */
  readonly travellers: readonly TravellerType[];
  /** The price that the travellers chose in the results. */
  readonly priceType: FareCode;
  readonly searchId: string;
  flight?: FlightProduct;
  fare?: { readonly productId: string; readonly fare: CartFare };
  /** Instead of a flight. */
  stay?: BoughtStay;
  contact?: Contact;
  people?: readonly TripTraveller[];
  isQuoted: boolean;
}

/** In milliseconds. Other companies have to be asked. */
export const QUOTATION_TIME = 2500;

/** The best offers of a search are what they seem. */
const RELIABLE_OFFERS = 10;

/** Some flights, always the same ones, cost more in the cart, have no fares to choose from, or are gone. */
export function surpriseOf(
  { offers }: FlightSearch,
  offer: Offer,
): 'gone' | 'dearer' | 'noFares' | undefined {
  if (offers.indexOf(offer) < RELIABLE_OFFERS) {
    return undefined;
  }
  const [{ airline, number }] = offer.ways[0].flights;
  const luck = randomFor('cart', airline.code, number).next();
  return luck < 0.06 ? 'gone' : luck < 0.18 ? 'dearer' : luck < 0.28 ? 'noFares' : undefined;
}

const DEARER = 1.07;
const UNIT = 100;

/** What each traveller pays for the flight, in the minor unit of the market: the same for all of them. */
export function flightPrice({ flight, market, priceType }: Cart, type = priceType): number {
  if (!flight) {
    return 0;
  }
  const { amountAsNumber } = inMarket(market, priceFor(flight.offer, type));
  return surpriseOf(flight.search, flight.offer) === 'dearer'
    ? Math.round(amountAsNumber * DEARER) + UNIT
    : amountAsNumber;
}
