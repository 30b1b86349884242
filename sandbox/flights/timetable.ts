import { type Airline, airlines } from '../world/airlines';
import { type Airport, type City, cities, type Scenery } from '../world/cities';
import { kilometresBetween } from '../world/geography';
import { randomFor } from '../world/random';
import { Clock, type Day, type Moment, weekdayOf } from './clock';

/** An airport with what its flights need to know of its city. */
export interface Stop extends Airport {
  readonly city: City;
  readonly clock: Clock;
  /** The city's first airport: the others are for cheap flights. */
  readonly isMain: boolean;
}

/** A flight of the timetable, on the weekdays that it is flown. */
export interface Service {
  readonly airline: Airline;
  readonly number: string;
  readonly from: Stop;
  readonly to: Stop;
  readonly kilometres: number;
  /** Minutes of the day, by the clocks of the airport. */
  readonly departure: number;
  readonly minutes: number;
  /** 0 for Sunday. */
  readonly weekdays: ReadonlySet<number>;
}

/** A flight on one day. */
export interface Flight extends Service {
  readonly departsAt: Moment;
  readonly arrivesAt: Moment;
}

export const LONG_HAUL_KILOMETRES = 4200;
const SHORTEST_ROUTE = 230;
const FARTHEST = { network: 4600, lowCost: 3700, leisure: 5200, longHaul: 14600 };
const GROUND_MINUTES = 42;
const KILOMETRES_PER_MINUTE = 14;
/** The jet stream helps on the way east. */
const WIND = 0.05;
const MORNING = 6 * 60;
const EVENING = 21.75 * 60;
const holidayPlaces: readonly Scenery[] = ['beach', 'lagoon', 'whiteVillage', 'savanna'];

const clocks = new Map(cities.map(({ timeZone }) => [timeZone, new Clock(timeZone)]));

export const stops: ReadonlyMap<string, Stop> = new Map(
  cities.flatMap((city) => {
    const clock = clocks.get(city.timeZone) ?? new Clock(city.timeZone);
    return city.airports.map((airport, index) => [
      airport.iata,
      { ...airport, city, clock, isMain: index === 0 },
    ]);
  }),
);

export const isHolidayPlace = ({ city }: Stop) => holidayPlaces.includes(city.scenery);

const isAtHome = (airline: Airline, { iata }: Stop) => airline.bases.includes(iata);

/** Airports where network airlines bring their flights together. */
export const hubs: readonly Stop[] = [...stops.values()].filter((stop) =>
  airlines.some((airline) => airline.model === 'network' && isAtHome(airline, stop)),
);

/** How much an airline wants to fly from its home to another airport: 1 is always. */
function appealOf({ model }: Airline, away: Stop, kilometres: number): number {
  const fame = away.city.popularity / 100;
  const isHub = hubs.includes(away);
  switch (model) {
    case 'lowCost':
      return isHub ? fame * 0.35 : 0.1 + fame * 0.6;
    case 'leisure':
      return isHolidayPlace(away) ? 0.85 : 0;
    case 'network': {
      const interest = kilometres > LONG_HAUL_KILOMETRES ? 0.6 : 0.95;
      return (away.isMain ? fame * interest : 0.08) + (isHub ? 0.45 : 0);
    }
  }
}

/** The same for both directions. */
function isFlown(airline: Airline, from: Stop, to: Stop, kilometres: number): boolean {
  const farthest = airline.longHaul ? FARTHEST.longHaul : FARTHEST[airline.model];
  if (kilometres < SHORTEST_ROUTE || kilometres > farthest) {
    return false;
  }
  const appeal = Math.max(
    isAtHome(airline, from) ? appealOf(airline, to, kilometres) : 0,
    isAtHome(airline, to) ? appealOf(airline, from, kilometres) : 0,
  );
  return randomFor('route', airline.code, ...[from.iata, to.iata].sort()).chance(appeal);
}

function flightsPerDay(airline: Airline, from: Stop, to: Stop, kilometres: number): number {
  if (airline.model === 'leisure') {
    return 1;
  }
  const fame = Math.min(from.city.popularity, to.city.popularity) / 100;
  const most = kilometres > LONG_HAUL_KILOMETRES ? 2 : airline.model === 'network' ? 5 : 3;
  return Math.max(1, Math.round(fame * most));
}

/** Short flights are spread over the day; long ones leave around noon or late at night. */
function drawDepartures(count: number, isLong: boolean, random: ReturnType<typeof randomFor>): number[] {
  const toFiveMinutes = (minutes: number) => Math.round(minutes / 5) * 5;
  if (isLong) {
    const waves = random.shuffled([random.between(9.5 * 60, 14 * 60), random.between(20 * 60, 23.9 * 60)]);
    return waves.slice(0, count).map(toFiveMinutes);
  }
  const slot = (EVENING - MORNING) / count;
  return Array.from({ length: count }, (_, index) => toFiveMinutes(MORNING + (index + random.next()) * slot));
}

function planRoute(airline: Airline, from: Stop, to: Stop): Service[] {
  const kilometres = kilometresBetween(from.at, to.at);
  if (!isFlown(airline, from, to, kilometres)) {
    return [];
  }
  const isEastward = (to.at[1] - from.at[1] + 540) % 360 > 180;
  const flying = (kilometres / KILOMETRES_PER_MINUTE) * (isEastward ? 1 - WIND : 1 + WIND);
  const random = randomFor('timetable', airline.code, from.iata, to.iata);
  const departures = drawDepartures(
    flightsPerDay(airline, from, to, kilometres),
    kilometres > LONG_HAUL_KILOMETRES,
    random,
  );
  const firstNumber = random.whole(100, 9800);
  return departures.map((departure, index) => ({
    airline,
    number: String(firstNumber + index),
    from,
    to,
    kilometres,
    departure,
    minutes: Math.round((GROUND_MINUTES + flying) / 5) * 5,
    weekdays: new Set([0, 1, 2, 3, 4, 5, 6].filter(() => departures.length > 1 || random.chance(0.8))),
  }));
}

const routes = new Map<string, readonly Service[]>();

/** The flights of an ordinary week. */
export function servicesBetween(from: Stop, to: Stop): readonly Service[] {
  const key = from.iata + to.iata;
  const known = routes.get(key);
  if (known) {
    return known;
  }
  const services = airlines
    .filter((airline) => isAtHome(airline, from) || isAtHome(airline, to))
    .flatMap((airline) => planRoute(airline, from, to));
  routes.set(key, services);
  return services;
}

/** The flights that leave for another airport on a calendar day. */
export function flightsOn(day: Day, from: Stop, to: Stop): Flight[] {
  return servicesBetween(from, to)
    .filter(({ weekdays }) => weekdays.has(weekdayOf(day)))
    .map((service) => {
      const departsAt = from.clock.momentOf(day, service.departure);
      return { ...service, departsAt, arrivesAt: departsAt + service.minutes };
    });
}
