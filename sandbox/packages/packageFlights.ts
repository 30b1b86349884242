import { currentMoment, toDay } from '../flights/clock';
import type { Cabin } from '../flights/fares';
import { findOffers, type Offer } from '../flights/offers';
import { type Stop, stops } from '../flights/timetable';
import type { City } from '../world/cities';
import { airportsOf, cityOfAirport, kilometresBetween } from '../world/geography';

/** What the flight of a package follows from. */
interface Journey {
  readonly originCode?: string;
  readonly from: string;
  readonly to: string;
  readonly adults: number;
  readonly children: number;
  readonly cabin?: Cabin;
  readonly isDirect?: boolean;
}

const CENTS = 100;
const KEPT_FLIGHTS = 2000;
export const DEFAULT_ORIGIN = 'LON';

/** Each takes some time to find, and all hotels of a city share it. */
const known = new Map<string, Offer | undefined>();

export const stopsAt = (airports: readonly { iata: string }[]): Stop[] =>
  airports.flatMap(({ iata }) => stops.get(iata) ?? []);

export const isDirect = ({ ways }: Offer) => ways.every(({ flights }) => flights.length === 1);

/** The flights there and back that belong to a package: the cheapest that are for sale today. */
export function findPackageFlight(journey: Journey, city: City): Offer | undefined {
  const { originCode = DEFAULT_ORIGIN, from, to, adults, children, cabin = 'A' } = journey;
  const now = currentMoment();
  const today = Math.floor(now / 24 / 60);
  const key = [originCode, city.id, from, to, adults + children, cabin, journey.isDirect, today].join();
  if (known.has(key)) {
    return known.get(key);
  }
  const origins = stopsAt(airportsOf(originCode));
  const destinations = stopsAt(city.airports);
  const isTrip = origins.length > 0 && destinations.length > 0 && origins[0].city !== city;
  const offers = isTrip
    ? findOffers(
        {
          origins,
          destinations,
          departure: toDay(from),
          return: toDay(to),
          cabin,
          travellers: adults + children,
        },
        now,
      )
    : [];
  const [cheapest] = offers
    .filter((offer) => !journey.isDirect || isDirect(offer))
    .sort((one, other) => one.price - other.price);
  if (known.size >= KEPT_FLIGHTS) {
    known.clear();
  }
  known.set(key, cheapest);
  return cheapest;
}

/** Euros for everybody. Where nothing flies, the pages still name a price: what such a distance usually costs. */
export function packageFlightPrice(journey: Journey, city: City): number {
  const flight = findPackageFlight(journey, city);
  const origin = cityOfAirport(journey.originCode ?? DEFAULT_ORIGIN);
  const usual = 60 + (origin ? kilometresBetween(origin.at, city.at) * 0.1 : 100);
  return (flight ? flight.price / CENTS : usual) * (journey.adults + journey.children);
}
