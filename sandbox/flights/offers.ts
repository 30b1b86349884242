import type { TravellerType } from '../world/travellers';
import type { Day, Moment } from './clock';
import { type Cabin, type Cents, hasSeatsFor, isSoldIn, priceOf } from './fares';
import { LONG_HAUL_KILOMETRES, type Stop } from './timetable';
import { allianceOf, type Way, WayFinder } from './ways';

export interface Trip {
  readonly origins: readonly Stop[];
  readonly destinations: readonly Stop[];
  readonly departure: Day;
  /** None for one way. */
  readonly return?: Day;
  readonly cabin: Cabin;
  readonly travellers: number;
  /** As far as the search tells them apart. */
  readonly party?: readonly TravellerType[];
}

export interface PricedWay extends Way {
  readonly price: Cents;
}

/** A trip that is for sale, with the luggage that its price includes. */
export interface Offer {
  /** One, or two for a round trip. */
  readonly ways: readonly PricedWay[];
  readonly price: Cents;
  readonly minutes: number;
  readonly hasCabinBag: boolean;
  readonly hasCheckedBag: boolean;
}

/** Of each seller, for each way of a round trip. */
const DIRECT_WAYS = 8;
const WAYS_WITH_STOPS = 6;
const CENTS_PER_MINUTE = 24;
/** Timetables are made for eleven months. */
const DAYS_ON_SALE = 330;
/** Minutes before the departure. */
const LAST_SALE = 90;
/** Minutes between the flight there and the flight back. */
const SHORTEST_STAY = 120;
const ROUND_TRIP = 0.93;
const POINT_TO_POINT = 'point to point';
const CABIN_BAG: Cents = 1900;
const CHECKED_BAG: Cents = 3400;

/** What a traveller gives for an hour less on the way counts as much as money. */
export const effortOf = ({ price, minutes }: Pick<Offer, 'price' | 'minutes'>) =>
  price + minutes * CENTS_PER_MINUTE;

const byEffort = (one: Pick<Offer, 'price' | 'minutes'>, other: Pick<Offer, 'price' | 'minutes'>) =>
  effortOf(one) - effortOf(other);

const sellerOf = ({ flights }: Way) => allianceOf(flights[0]) ?? POINT_TO_POINT;

function bestOf(ways: readonly PricedWay[], seller: unknown): PricedWay[] {
  const sorted = ways.filter((way) => sellerOf(way) === seller).sort(byEffort);
  const isDirect = ({ flights }: Way) => flights.length === 1;
  return [
    ...sorted.filter(isDirect).slice(0, DIRECT_WAYS),
    ...sorted.filter((way) => !isDirect(way)).slice(0, WAYS_WITH_STOPS),
  ];
}

/** Both ways of a round trip come from the same seller. */
function pairWays(out: readonly PricedWay[], back: readonly PricedWay[]): PricedWay[][] {
  const sellers = [...new Set(out.map(sellerOf))];
  return sellers.flatMap((seller) => {
    const waysBack = bestOf(back, seller);
    return bestOf(out, seller).flatMap((wayOut) =>
      waysBack
        .filter(
          ({ flights: [back] }) =>
            back.departsAt >= wayOut.flights[wayOut.flights.length - 1].arrivesAt + SHORTEST_STAY,
        )
        .map((wayBack) => [wayOut, wayBack]),
    );
  });
}

/** Long flights carry a bag in any case; on others it is sold with the seat or not at all. */
function sell(ways: readonly PricedWay[], index: number): Offer[] {
  const flights = ways.flatMap((way) => way.flights);
  const isLong = flights.some(({ kilometres }) => kilometres > LONG_HAUL_KILOMETRES);
  const isNetwork = flights.every(({ airline }) => airline.model === 'network');
  const discount = ways.length > 1 && isNetwork ? ROUND_TRIP : 1;
  const price = Math.round(ways.reduce((sum, way) => sum + way.price, 0) * discount);
  const minutes = ways.reduce((sum, way) => sum + way.minutes, 0);
  const light = { ways, price, minutes, hasCabinBag: isNetwork || isLong, hasCheckedBag: isLong };
  const bag = (isNetwork ? CHECKED_BAG : CABIN_BAG) * ways.length;
  return isLong || index % 3 > 0
    ? [light]
    : [light, { ...light, price: price + bag, hasCabinBag: true, hasCheckedBag: isNetwork }];
}

/** Everything that can be bought for a trip now, the best first. */
export function findOffers(trip: Trip, now: Moment): Offer[] {
  const { origins, destinations, departure, cabin, travellers } = trip;
  const today = origins[0].clock.dayAt(now);
  if (departure - today > DAYS_ON_SALE) {
    return [];
  }
  const waysOn = (day: Day, from: readonly Stop[], to: readonly Stop[]): PricedWay[] =>
    new WayFinder(from, to)
      .find(day)
      .filter((way) => way.flights[0].departsAt > now + LAST_SALE)
      .filter((way) => isSoldIn(way, cabin) && hasSeatsFor(way, travellers))
      .map((way) => ({ ...way, price: priceOf(way, cabin, day, today) }));

  const out = waysOn(departure, origins, destinations);
  const trips =
    trip.return === undefined
      ? out.map((way) => [way])
      : pairWays(out, waysOn(trip.return, destinations, origins));
  return trips.flatMap(sell).sort(byEffort);
}
