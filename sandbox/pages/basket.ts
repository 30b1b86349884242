import type { Cart } from '../carts/cart';
import { toBought } from '../carts/carts';
import { findOffer } from '../flights/availability';
import type { FlightSearches } from '../flights/flightSearches';
import { inMarket, toEuroCents } from '../flights/market';
import { FareCode, priceFor } from '../flights/prices';
import { lastDayToCancel } from '../hotels/rates';
import { findPackageFlight } from '../packages/packageFlights';
import type { TripTraveller } from '../trips/bookedTrip';
import { hotelsById } from '../world/hotels';
import { MealPlan } from '../world/hotelVocabulary';
import { listTravellers, type TravellerType } from '../world/travellers';
import { type Bought, isFlight } from './bought';
import type { Contact } from './orders';
import type { Site } from './site';
import { type Query, ratePrice, readStay } from './stay';

/** What a payment page sells, with all that is known already of the people who buy it. */
export interface Basket {
  readonly bought: Bought;
  readonly currency: Site['currency'];
  /** Everybody whose name is needed: all who fly, or one guest of a hotel. */
  readonly party: readonly TravellerType[];
  readonly people?: readonly TripTraveller[];
  readonly contact?: Contact;
  /** The cart it comes from: it is paid once, on however many pages. */
  readonly cartId?: string;
}

const CENTS = 100;
/** Euros for one bag on one way. */
const BAG = 34;

function waysOf(bought: Bought): number {
  return isFlight(bought) ? bought.offer.ways.length : (bought.ways?.length ?? 0);
}

function partyOf(bought: Bought): readonly TravellerType[] {
  if (isFlight(bought)) {
    const { party, travellers } = bought.search.trip;
    return party ?? listTravellers(travellers, 0, 0);
  }
  return waysOf(bought) > 0 ? listTravellers(bought.stay.adults, bought.stay.children, 0) : ['ADULT'];
}

/** Euros for each bag that can be added; nothing where everybody has one, or nobody flies. */
export function bagPriceOf({ bought }: Pick<Basket, 'bought'>): number | undefined {
  const isIncluded = isFlight(bought) && (bought.offer.hasCheckedBag || bought.checkedBags);
  return isIncluded || waysOf(bought) === 0 ? undefined : BAG * waysOf(bought);
}

export const digitsOf = (bought: Bought) => (isFlight(bought) ? 2 : 0);

/** The same with so many more bags, at the very prices that the page shows. */
export function withBags(site: Site, basket: Basket, checkedBags: number): Bought {
  const { bought } = basket;
  const price = bagPriceOf(basket);
  if (!price || !checkedBags) {
    return bought;
  }
  const digits = digitsOf(bought);
  const total = site.amount(bought.total, digits) + checkedBags * site.amount(price, digits);
  return { ...bought, checkedBags, total: site.toEuros(total) };
}

/** What the address of a payment page names. A flight can only be paid while its search holds. */
export function readBasket(site: Site, query: Query, searches: FlightSearches): Basket | undefined {
  const bought = query.flight ? readFlight(query, searches) : readHotel(site, query);
  return bought && { bought, currency: site.currency, party: partyOf(bought) };
}

function readFlight(query: Query, searches: FlightSearches): Bought | undefined {
  const search = searches.find(query.search ?? '');
  const offer = search && findOffer(search, query.flight ?? '');
  if (!offer) {
    return undefined;
  }
  const { market, trip } = search;
  const fare = query.fare === FareCode.plus ? FareCode.plus : FareCode.standard;
  // As in the app, each traveller pays a whole number of pence.
  const { amountAsNumber } = inMarket(market, priceFor(offer, fare));
  return { search, offer, total: toEuroCents(market, amountAsNumber * trip.travellers) / CENTS };
}

function readHotel(site: Site, query: Query): Bought | undefined {
  const hotel = hotelsById.get(Number(query.hotel));
  if (!hotel) {
    return undefined;
  }
  const mealPlan = Object.values(MealPlan).find((plan) => plan === Number(query.meal)) ?? hotel.mealPlans[0];
  const stay = readStay(query, site.language, site.text.ideas);
  const flight = stay.mode === 'HO' ? undefined : findPackageFlight(stay, hotel.city);
  const canBeCancelled = query.cancel === '1';
  return {
    hotel,
    mealPlan,
    lastDayToCancel: canBeCancelled ? lastDayToCancel(stay) : undefined,
    stay,
    ways: flight?.ways,
    total: ratePrice(stay, hotel, { mealPlan, canBeCancelled }),
  };
}

/** What a cart holds, at the price that the app showed last. */
export function basketOfCart(cart: Cart | undefined): Basket | undefined {
  const bought = cart && toBought(cart);
  return (
    bought && {
      bought,
      currency: cart.market.currency,
      party: isFlight(bought) ? cart.travellers : partyOf(bought),
      people: cart.people,
      contact: cart.contact,
      cartId: cart.id,
    }
  );
}
