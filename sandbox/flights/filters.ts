/*
 * Decides which offers fit a traveller's choice, and describes what there is to choose from. Both
 * sides use the same small helpers for stops, times, airlines and waits, so a value that is
 * offered is also one that can be matched. Choices for ways belong to the ways of an offer by
 * index, the way out first. Prices come through a function of the caller, who thereby settles fare
 * and currency.
 */
import type { FiltersReply, WayFiltersReply } from '../../src/features/flights/backEnd/availabilityReply';
import type { Offer, PricedWay } from './offers';

/** What a traveller has chosen. Anything may be missing. */
export interface Choice {
  global?: {
    providers?: Selected<string[]>;
    /**
     * Asks for a round trip that uses the same airports both times. It has no effect on a single
     * way.
     */
    closedPath?: Selected<boolean>;
    /**
     * Not a condition that matches checks: the caller reads it to pick the fare that priceOf works
     * with.
     */
    plusPrices?: Selected<boolean>;
    baggage?: Selected<string[]>;
    price?: Selected<{ from?: Amount; to?: Amount }>;
    /**
     * The longest that any single wait may be, in minutes, not the sum of them.
     */
    stopDuration?: Selected<{ to?: number }>;
    /**
     * Holds for each way by itself, not for the whole trip.
     */
    wayDuration?: Selected<{ to?: number }>;
  };
  ways?: WayChoice[];
}

interface WayChoice {
  stops?: Selected<string[]>;
  /**
   * Only the first range counts. Its ends are written like "06.15" and both belong to it.
   */
  departureTimeRanges?: Selected<{ from: string; to: string }[]>;
  departureLocations?: Selected<string[]>;
  arrivalLocations?: Selected<string[]>;
}

interface Selected<T> {
  selected?: T;
}

interface Amount {
  /**
   * The only part that is compared, so both sides have to be in the same currency and unit.
   */
  amountAsNumber: number;
  currencyCode: string;
  decimalDigits: number;
}

type PriceOf = (offer: Offer) => Amount;

/**
 * This and lastOf rely on a way having at least one flight.
 */
const firstOf = ({ flights }: PricedWay) => flights[0];
const lastOf = ({ flights }: PricedWay) => flights[flights.length - 1];
/**
 * The order matters: the place in the list is the number of flights less one.
 */
const stopKinds = ['direct', 'oneStop', 'twoOrMore'];
/**
 * One flight is "direct" and two are "oneStop". Four are cut to three and so become "twoOrMore".
 */
const stopKindOf = ({ flights }: PricedWay) => stopKinds[Math.min(flights.length, stopKinds.length) - 1];

/** "06.15" sorts like the time that it is. */
function departureTime(way: PricedWay): string {
  const { departure } = firstOf(way);
  // Without the padding "9.05" would sort after "10.00". A departure of 375 minutes gives 6.25 and
  // 15, so "06.15".
  const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');
  return `${twoDigits(departure / 60)}.${twoDigits(departure % 60)}`;
}

const airlinesOf = ({ ways }: Offer) => ways.flatMap(({ flights }) => flights.map(({ airline }) => airline));
const waitsOf = ({ ways }: Offer) => ways.flatMap(({ waits }) => waits);

/**
 * The keys are the kinds that a choice may name and that describeFilters lists. A kind missing
 * here is ignored by matches.
 */
const baggage: Readonly<Record<string, (offer: Offer) => boolean>> = {
  cabin: ({ hasCabinBag }) => hasCabinBag,
  checked: ({ hasCheckedBag }) => hasCheckedBag,
};

/**
 * Needs two ways, which matches checks first. Flying out to LGW and back from LHR fails, even
 * though both belong to one city.
 */
function returnsToSameAirports({ ways: [out, back] }: Offer): boolean {
  return firstOf(out).from === lastOf(back).to && lastOf(out).to === firstOf(back).from;
}

/** No choice lets everything through. */
const isIn = (selected: readonly string[] | undefined, value: string) =>
  !selected?.length || selected.includes(value);
/**
 * Only undefined means no limit; 0 is a limit like any other.
 */
const isUpTo = (most: number | undefined, value: number) => most === undefined || value <= most;

function wayMatches(way: PricedWay, choice: WayChoice = {}): boolean {
  const [window] = choice.departureTimeRanges?.selected ?? [];
  const time = departureTime(way);
  return (
    isIn(choice.stops?.selected, stopKindOf(way)) &&
    isIn(choice.departureLocations?.selected, firstOf(way).from.iata) &&
    isIn(choice.arrivalLocations?.selected, lastOf(way).to.iata) &&
    (!window || (time >= window.from && time <= window.to))
  );
}

export function matches(offer: Offer, { global = {}, ways = [] }: Choice, priceOf: PriceOf): boolean {
  const { amountAsNumber } = priceOf(offer);
  const { from, to } = global.price?.selected ?? {};
  // All conditions have to hold. Each flight must be flown by a chosen airline, so an offer that
  // mixes a chosen one with another is dropped. An offer without waits passes any limit on them.
  return (
    offer.ways.every((way, index) => wayMatches(way, ways[index])) &&
    airlinesOf(offer).every(({ code }) => isIn(global.providers?.selected, code)) &&
    (global.baggage?.selected ?? []).every((kind) => baggage[kind]?.(offer) ?? true) &&
    amountAsNumber >= (from?.amountAsNumber ?? 0) &&
    isUpTo(to?.amountAsNumber, amountAsNumber) &&
    waitsOf(offer).every((minutes) => isUpTo(global.stopDuration?.selected?.to, minutes)) &&
    offer.ways.every(({ minutes }) => isUpTo(global.wayDuration?.selected?.to, minutes)) &&
    (!global.closedPath?.selected || offer.ways.length < 2 || returnsToSameAirports(offer))
  );
}

/** By name, since that is what travellers look for. */
export const listAirlines = (offers: readonly Offer[]) =>
  [...new Set(offers.flatMap(airlinesOf))].sort((one, other) => one.name.localeCompare(other.name));

const distinct = (values: readonly string[]) => [...new Set(values)].sort();

/**
 * Needs at least one value, or the range would be infinite. The values 50, 120 and 75 give 50 to
 * 120, with 120 selected until the traveller picks a limit. A picked limit is passed back as it
 * is, even outside the range.
 */
function describeRange(values: readonly number[], to?: number) {
  const available = { from: Math.min(...values), to: Math.max(...values) };
  return { available, selected: { to: to ?? available.to } };
}

/**
 * Takes the ways at one index from all offers, so the way out and the way back get filters of
 * their own.
 */
function describeWay(ways: readonly PricedWay[], choice: WayChoice = {}): WayFiltersReply {
  // Sorted as text, which the fixed width allows; the first and the last are the ends of the
  // range.
  const times = ways.map(departureTime).sort();
  // Filtering stopKinds by this set keeps the order from direct to twoOrMore, whatever order the
  // offers have.
  const kinds = new Set(ways.map(stopKindOf));
  return {
    stops: { available: stopKinds.filter((kind) => kinds.has(kind)), selected: choice.stops?.selected ?? [] },
    departureTimeRanges: {
      available: [{ from: times[0], to: times[times.length - 1] }],
      selected: choice.departureTimeRanges?.selected ?? [],
    },
    departureLocations: {
      available: distinct(ways.map((way) => firstOf(way).from.iata)),
      selected: choice.departureLocations?.selected ?? [],
    },
    arrivalLocations: {
      available: distinct(ways.map((way) => lastOf(way).to.iata)),
      selected: choice.arrivalLocations?.selected ?? [],
    },
  };
}

/** What all offers of a search can be told apart by, with the choice as it was made. */
export function describeFilters(
  offers: readonly Offer[],
  { global = {}, ways = [] }: Choice,
  priceOf: PriceOf,
): FiltersReply {
  const prices = offers.map(priceOf).sort((one, other) => one.amountAsNumber - other.amountAsNumber);
  // Empty when all offers are direct. There is then no range to describe, and stopDuration is left
  // out.
  const waits = offers.flatMap(waitsOf);
  // The first offer speaks for all here and for the list of ways below, so there must be one, and
  // all must have equally many ways.
  const isRoundTrip = offers[0].ways.length > 1;
  return {
    global: {
      plusPrices: { selected: global.plusPrices?.selected ?? false },
      providers: {
        available: listAirlines(offers).map(({ code }) => code),
        selected: global.providers?.selected ?? [],
      },
      closedPath: isRoundTrip ? { selected: global.closedPath?.selected ?? false } : undefined,
      baggage: {
        available: Object.keys(baggage).filter((kind) => offers.some(baggage[kind])),
        selected: global.baggage?.selected ?? [],
      },
      price: {
        available: { from: prices[0], to: prices[prices.length - 1] },
        selected: global.price?.selected ?? {},
      },
      stopDuration: waits.length > 0 ? describeRange(waits, global.stopDuration?.selected?.to) : undefined,
      wayDuration: describeRange(
        offers.flatMap((offer) => offer.ways.map(({ minutes }) => minutes)),
        global.wayDuration?.selected?.to,
      ),
    },
    ways: offers[0].ways.map((_, index) =>
      describeWay(
        offers.map((offer) => offer.ways[index]),
        ways[index],
      ),
    ),
  };
}
