import { type City, cities } from '../world/cities';
import { citiesById, cityOfAirport, countryName, kilometresBetween, placeName } from '../world/geography';
import type { Hotel } from '../world/hotels';
import type { Language } from '../world/languages';
import { randomFor } from '../world/random';
import { regionsByCode } from '../world/regions';

export type Query = Readonly<Record<string, string | undefined>>;

/** What a traveller searches for, as the address of a results page tells it. */
export interface Stay {
  /** "HO" for hotels, "DP" for flight and hotel, "TO" for a holiday package. */
  mode: 'HO' | 'DP' | 'TO';
  place: string;
  cities: readonly City[];
  highlightedHotel?: number;
  origin?: City;
  /** The airport, or the code that stands for all airports of a city. */
  originCode?: string;
  /** Calendar days. */
  from: string;
  to: string;
  nights: number;
  rooms: number;
  adults: number;
  children: number;
}

const DAY = 86_400_000;
const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);
const toTime = (day: string) => Date.parse(`${day}T00:00:00Z`);
const isDay = (text: string | undefined): text is string =>
  /^\d{4}-\d{2}-\d{2}$/.test(text ?? '') && !Number.isNaN(toTime(text ?? ''));
const sum = (text: string) =>
  text.split(';').reduce((total, value) => total + (Number.parseInt(value, 10) || 0), 0);

export const today = () => toDay(Date.now());

export function addDays(day: string, days: number): string {
  return toDay(toTime(day) + days * DAY);
}

/** What the codes of special destinations stand for. */
const sceneriesOfThemes: Readonly<Record<string, readonly City['scenery'][]>> = {
  L1: ['beach'],
  L2: ['lagoon', 'savanna', 'desert'],
  L3: ['mountains', 'aurora'],
  L4: ['city', 'oldTown', 'canal'],
  L5: ['mountains', 'harbour'],
};

function findPlace(code: string, language: Language): Pick<Stay, 'cities'> & { place?: string } {
  const city = citiesById.get(Number(code)) ?? (code.length === 3 ? cityOfAirport(code) : undefined);
  if (city) {
    return { place: placeName(city, language), cities: [city] };
  }
  const region = regionsByCode.get(code.replace('TAG_', ''));
  if (region) {
    return {
      place: placeName(region, language),
      cities: cities.filter((candidate) => region.cities.includes(candidate.name)),
    };
  }
  const inCountry = cities.filter(({ country }) => country === code);
  if (inCountry.length > 0) {
    return { place: countryName(code, language), cities: inCountry };
  }
  const sceneries = sceneriesOfThemes[code];
  return { cities: sceneries ? cities.filter(({ scenery }) => sceneries.includes(scenery)) : cities };
}

/** Flexible dates take the first Friday that fits: "A" is any time, "M,2027-05" a choice of months. */
function readDates(
  dateFrom: string | undefined,
  dateTo: string | undefined,
): Pick<Stay, 'from' | 'to' | 'nights'> {
  if (isDay(dateFrom) && isDay(dateTo) && dateTo > dateFrom) {
    return { from: dateFrom, to: dateTo, nights: Math.round((toTime(dateTo) - toTime(dateFrom)) / DAY) };
  }
  const month = /^M,(\d{4}-\d{2})/.exec(dateFrom ?? '')?.[1];
  const soon = Date.now() + 14 * DAY;
  const earliest = Math.max(soon, month ? toTime(`${month}-01`) : soon);
  const from = toDay(earliest + ((5 - new Date(earliest).getUTCDay() + 7) % 7) * DAY);
  const nights = Number(/^T,\d+,(\d+)/.exec(dateTo ?? '')?.[1] ?? (dateTo === 'W' ? 2 : 3));
  return { from, to: addDays(from, nights), nights };
}

export function readStay(query: Query, language: Language, unnamed: string): Stay {
  const { place = unnamed, cities: found } = findPlace(query.destination ?? '', language);
  const ages = (query.ages ?? '').split(/[;,]/).filter(Boolean);
  return {
    mode: query.search_mode === 'DP' || query.search_mode === 'TO' ? query.search_mode : 'HO',
    place,
    cities: found,
    highlightedHotel: Number(query.highlight_hotel_id) || undefined,
    origin: cityOfAirport(query.origin ?? ''),
    originCode: query.origin,
    ...readDates(query.datefrom, query.dateto),
    rooms: (query.adults ?? '2').split(';').length,
    adults: sum(query.adults ?? '2') || 2,
    children: ages.length,
  };
}

/** Spring and summer cost more, and so does a weekend. */
function seasonFactor(day: string): number {
  const date = new Date(`${day}T00:00:00Z`);
  const summer = Math.cos(((date.getUTCMonth() - 6.5) / 6) * Math.PI) * 0.16;
  return 1 + summer + (date.getUTCDay() >= 5 ? 0.08 : 0);
}

function flightPrice(stay: Stay, city: City): number {
  if (stay.mode === 'HO') {
    return 0;
  }
  const origin = stay.origin ?? cities[0];
  const random = randomFor('package flight', origin.id, city.id, stay.from);
  return 38 + kilometresBetween(origin.at, city.at) * 0.085 * random.between(0.85, 1.25);
}

/** Euros for everybody, the whole stay and whatever belongs to it. */
export function stayPrice(stay: Stay, hotel: Hotel, mealPlan = hotel.mealPlans[0]): number {
  const travellers = stay.adults + stay.children;
  const nightly = hotel.nightlyPrice * seasonFactor(stay.from) * stay.rooms;
  const meals = (mealPlan - 1) * 9 * travellers;
  return Math.round((nightly + meals) * stay.nights + flightPrice(stay, hotel.city) * travellers);
}
