import { setImmediate } from 'node:timers/promises';
import { findPackageFlight, isDirect } from '../packages/packageFlights';
import { directCitiesFrom } from '../packages/reachableCities';
import { type Query, readStay, type Stay, unifyQuery } from '../pages/stay';
import type { City, Position } from '../world/cities';
import { kilometresBetween } from '../world/geography';
import { type Hotel, hotelsById, hotelsIn } from '../world/hotels';
import { type Language, readLanguage } from '../world/languages';
import { byAppeal } from './appeal';
import { roomsLeft } from './availability';
import { applyFilters, type Candidate, type Convert, type Offer, readFilters } from './hotelFilters';
import type { Progress } from './liveSearches';
import { chooseDates } from './openStays';
import { ratesOf } from './rates';
import { inCurrency } from './stayMarket';

export interface HotelSearch {
  readonly query: Query;
  readonly stay: Stay;
  readonly language: Language;
  readonly currency: string;
  readonly convert: Convert;
  /** For a country, a theme or any place: one hotel a city. */
  readonly isOpen: boolean;
  readonly isFlashSale: boolean;
  /** The hotel that a traveller asked for by its name. */
  readonly wanted?: Hotel;
}

export const PACKAGE_MODE = 'DP';
const FLASH_SALES = 'FLASHSALES';
const HOTELS_OF_A_REGION = 400;
const CITIES_OF_AN_OPEN_SEARCH = 60;
const CITIES_OF_OPEN_PACKAGES = 28;
const DEALS_OF_A_CITY = 2;

export function readSearch(anyQuery: Query, mode: string): HotelSearch {
  const query: Query = { ...unifyQuery(anyQuery), search_mode: mode };
  const language = readLanguage(query.lang);
  const stay = readStay(query, language, '');
  const isFlashSale = query.destination === FLASH_SALES;
  return {
    query,
    stay,
    language,
    currency: query.crn === 'GBP' ? 'GBP' : 'EUR',
    convert: inCurrency(query.crn),
    isOpen: query.nocontent === '1' && !isFlashSale,
    isFlashSale,
    wanted: stay.highlightedHotel ? hotelsById.get(stay.highlightedHotel) : undefined,
  };
}

/** What makes two calls the same search, whatever part of its results they want to see. */
export function keyOf({ query }: HotelSearch): string {
  const { search_mode, destination, origin, datefrom, dateto, adults, ages, flight_class } = query;
  return [search_mode, destination, origin, datefrom, dateto, adults, ages, flight_class].join('|');
}

/** Packages need a flight there. All hotels of one reply share it, so a region stands for its best-known city. */
function citiesOf({ stay, isOpen, isFlashSale }: HotelSearch): readonly City[] {
  const byFame = [...stay.cities].sort((one, other) => other.popularity - one.popularity);
  if (stay.mode === 'HO') {
    return isOpen ? byFame.slice(0, CITIES_OF_AN_OPEN_SEARCH) : byFame;
  }
  if (isOpen || isFlashSale) {
    return byFame.filter(directCitiesFrom(stay.originCode)).slice(0, CITIES_OF_OPEN_PACKAGES);
  }
  const city = byFame.find((candidate) => findPackageFlight(stay, candidate));
  return city ? [city] : [];
}

/** Only one flight can be told beside packages to several cities: at least all of them are direct. */
function hasFlight({ isOpen, isFlashSale }: HotelSearch, stay: Stay, city: City): boolean {
  const flight = findPackageFlight(stay, city);
  return flight !== undefined && (isDirect(flight) || !(isOpen || isFlashSale));
}

interface Visit {
  readonly city: City;
  readonly stay: Stay;
}

/** Where a search looks, and for which days. The part that a running search hasn't reached yet is missing. */
function visitsOf(search: HotelSearch, { share }: Pick<Progress, 'share'>): Visit[] {
  const { stay, query, isOpen, isFlashSale } = search;
  const cities = citiesOf(search);
  return cities
    .slice(0, Math.ceil(cities.length * share))
    .map((city) => ({ city, stay: isOpen || isFlashSale ? chooseDates(stay, query, city) : stay }));
}

/** Flights take a while to find: other callers are served in between. */
export async function lookForFlights(search: HotelSearch, progress: Pick<Progress, 'share'>): Promise<void> {
  if (search.stay.mode !== 'HO') {
    for (const { city, stay } of visitsOf(search, progress)) {
      findPackageFlight(stay, city);
      await setImmediate();
    }
  }
}

/** All that is for sale, in the order in which it is recommended. */
export function findCandidates(search: HotelSearch, progress: Pick<Progress, 'share'>): Candidate[] {
  const { isOpen, isFlashSale, wanted } = search;
  const visits = visitsOf(search, progress);
  const hotelsOfACity = isOpen
    ? 1
    : isFlashSale
      ? DEALS_OF_A_CITY
      : Math.ceil(HOTELS_OF_A_REGION / visits.length);
  const candidates = visits.flatMap(({ city, stay }) => {
    if (stay.mode !== 'HO' && !hasFlight(search, stay, city)) {
      return [];
    }
    return [...hotelsIn(city)]
      .filter((hotel) => !isFlashSale || hotel.deal === 'flashSale')
      .filter((hotel) => hotel === wanted || roomsLeft(hotel, stay) > 0)
      .filter(({ deal }) => !isOpen || deal !== 'secret')
      .sort(byAppeal)
      .slice(0, hotelsOfACity)
      .map((hotel) => ({ hotel, stay, rates: ratesOf(stay, hotel) }));
  });
  return candidates.sort((one, other) => byAppeal(one.hotel, other.hotel));
}

/** What isn't listed is "recommended": the order in which the hotels come. */
const rankings: Readonly<Record<string, (offer: Offer) => number>> = {
  price_asc: ({ rate }) => rate.price,
  price_desc: ({ rate }) => -rate.price,
  category_asc: ({ hotel }) => hotel.stars,
  category_desc: ({ hotel }) => -hotel.stars,
  top_reviewed: ({ hotel }) => -hotel.rating,
  distance_city: ({ hotel }) => hotel.kilometresToCentre,
  distance_airport: ({ hotel }) => kilometresBetween(hotel.at, hotel.city.airports[0].at),
};

/** North, west, south, east. */
function readWindow(text: string | undefined): ((at: Position) => boolean) | undefined {
  const bounds = (text ?? '').split(',').map(Number);
  if (!text || bounds.length !== 4 || bounds.some(Number.isNaN)) {
    return undefined;
  }
  const [north, west, south, east] = bounds;
  return ([latitude, longitude]) =>
    latitude <= north && latitude >= south && longitude >= west && longitude <= east;
}

/** The hotels that fit, in the order that was asked for. One that was asked for by name comes first. */
export function selectOffers({ query, convert, wanted }: HotelSearch, candidates: readonly Candidate[]) {
  const isInWindow = readWindow(query.filter_coordinates);
  const rank = rankings[query.sort ?? ''] ?? (() => 0);
  return applyFilters(candidates, readFilters(query, convert))
    .filter(({ hotel }) => !isInWindow || isInWindow(hotel.at))
    .map((offer) => ({ offer, rank: offer.hotel === wanted ? Number.NEGATIVE_INFINITY : rank(offer) }))
    .sort((one, other) => one.rank - other.rank)
    .map(({ offer }) => offer);
}
