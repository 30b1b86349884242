import { kilometresBetween } from '../world/geography';
import type { Day } from './clock';
import { type Flight, flightsOn, hubs, LONG_HAUL_KILOMETRES, type Stop, servicesBetween } from './timetable';

/** One way of a trip: a flight, or several that a traveller can change between. */
export interface Way {
  readonly flights: readonly Flight[];
  /** From the first departure to the last arrival. */
  readonly minutes: number;
  /** Between the flights. */
  readonly waits: readonly number[];
}

/** Airlines that sell their flights together. Only network airlines take travellers on. */
const partners: readonly (readonly string[])[] = [
  ['AB', 'GL', 'OJ', 'EG', 'GD', 'LB', 'JD', 'TU', 'MZ'],
  ['RF', 'AV', 'BX', 'LV', 'NV', 'VS', 'BO', 'MP', 'IN', 'OR', 'MR'],
  ['BW', 'HP', 'PO', 'QM', 'PC', 'HK', 'SX', 'SF'],
];
const alliances = new Map(partners.flatMap((codes, alliance) => codes.map((code) => [code, alliance])));

const NOON = 12 * 60;
const SHORTEST_CHANGE = 50;
const SHORTEST_LONG_HAUL_CHANGE = 75;
const LONGEST_CHANGE = 5.5 * 60;
const LONGEST_LONG_HAUL_CHANGE = 13 * 60;
/** How much farther than straight ahead a traveller is taken. */
const DETOUR = 1.7;
const SPARE_KILOMETRES = 500;
/** Two stops are for travellers who find little else. */
const FEWEST_WITH_TWO_STOPS = 20;
const ENOUGH_WAYS = 140;

export const allianceOf = ({ airline }: Flight) => alliances.get(airline.code);

const isLongHaul = ({ kilometres }: Flight) => kilometres > LONG_HAUL_KILOMETRES;

function canChange(arriving: Flight, leaving: Flight): boolean {
  const isLong = isLongHaul(arriving) || isLongHaul(leaving);
  const wait = leaving.departsAt - arriving.arrivesAt;
  return (
    wait >= (isLong ? SHORTEST_LONG_HAUL_CHANGE : SHORTEST_CHANGE) &&
    wait <= (isLong ? LONGEST_LONG_HAUL_CHANGE : LONGEST_CHANGE) &&
    allianceOf(arriving) !== undefined &&
    allianceOf(arriving) === allianceOf(leaving)
  );
}

export function toWay(...flights: readonly Flight[]): Way {
  return {
    flights,
    minutes: flights[flights.length - 1].arrivesAt - flights[0].departsAt,
    waits: flights.slice(1).map(({ departsAt }, index) => departsAt - flights[index].arrivesAt),
  };
}

/** Finds every way from some airports to others that begins on a calendar day. */
export class WayFinder {
  readonly #known = new Map<string, readonly Flight[]>();
  readonly #farthest: number;

  constructor(
    private readonly origins: readonly Stop[],
    private readonly destinations: readonly Stop[],
  ) {
    this.#farthest = kilometresBetween(origins[0].at, destinations[0].at) * DETOUR + SPARE_KILOMETRES;
  }

  find(day: Day): Way[] {
    const ends = [this.origins[0].city, this.destinations[0].city];
    const between = hubs.filter((hub) => !ends.includes(hub.city) && this.#isOnTheWay(hub));
    const direct = this.#flightsFrom(this.origins, this.destinations, day).map((flight) => toWay(flight));
    const toHubs = this.#flightsFrom(this.origins, between, day);
    const oneStop = toHubs.flatMap((first) =>
      this.#onward(first, this.destinations, 2).map((second) => toWay(first, second)),
    );
    const twoStops = this.#findTwoStops(toHubs, between).sort((one, other) => one.minutes - other.minutes);
    const missing = ENOUGH_WAYS - direct.length - oneStop.length;
    return [...direct, ...oneStop, ...twoStops.slice(0, Math.max(FEWEST_WITH_TWO_STOPS, missing))];
  }

  #findTwoStops(toHubs: readonly Flight[], between: readonly Stop[]): Way[] {
    // One flight before noon and one after it stand for the others that an airline has to a hub.
    const firsts = new Map(
      toHubs.map((flight) => [`${flight.airline.code}${flight.to.iata}${flight.departure < NOON}`, flight]),
    );
    const gates = between.filter((hub) =>
      this.destinations.some((to) => servicesBetween(hub, to).length > 0),
    );
    return [...firsts.values()].flatMap((first) => {
      const ahead = gates.filter((gate) => gate.city !== first.to.city && this.#isOnTheWay(first.to, gate));
      return this.#onward(first, ahead, 1).flatMap((second) =>
        this.#onward(second, this.destinations, 1).map((third) => toWay(first, second, third)),
      );
    });
  }

  /** The next flights to each of the places, on the day of the arrival or the one after it. */
  #onward(arriving: Flight, places: readonly Stop[], most: number): Flight[] {
    const today = arriving.to.clock.dayAt(arriving.arrivesAt);
    return places.flatMap((place) =>
      [today, today + 1]
        .flatMap((day) => this.#flightsOn(day, arriving.to, place))
        .filter((leaving) => canChange(arriving, leaving))
        .sort((one, other) => one.departsAt - other.departsAt)
        .slice(0, most),
    );
  }

  #flightsFrom(origins: readonly Stop[], places: readonly Stop[], day: Day): Flight[] {
    return origins.flatMap((from) => places.flatMap((to) => this.#flightsOn(day, from, to)));
  }

  /** The same flight is asked for by many that arrive before it. */
  #flightsOn(day: Day, from: Stop, to: Stop): readonly Flight[] {
    const key = from.iata + to.iata + day;
    const flights = this.#known.get(key) ?? flightsOn(day, from, to);
    this.#known.set(key, flights);
    return flights;
  }

  #isOnTheWay(...places: readonly Stop[]): boolean {
    const points = [this.origins[0], ...places, this.destinations[0]].map(({ at }) => at);
    const whole = points.slice(1).reduce((sum, at, index) => sum + kilometresBetween(points[index], at), 0);
    return whole <= this.#farthest;
  }
}
