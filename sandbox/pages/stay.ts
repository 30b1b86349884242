import type { Cabin } from '../flights/fares';
import { packageFlightPrice } from '../packages/packageFlights';
import { type City, cities } from '../world/cities';
import { citiesById, cityOfAirport, countryName, placeName } from '../world/geography';
import type { Hotel } from '../world/hotels';
import type { MealPlan } from '../world/hotelVocabulary';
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
  /** Of the flight that belongs to it. */
  cabin?: Cabin;
  /** Only with a flight without a stop. */
  isDirect?: boolean;
}

const DAY = 86_400_000;
const MONTH = 'YYYY-MM';
const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);
export const toTime = (day: string) => Date.parse(`${day}T00:00:00Z`);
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

/** Several codes, with commas between them, are one place together. */
function findPlace(code: string, language: Language): Pick<Stay, 'cities'> & { place?: string } {
  if (code.includes(',')) {
    const found = code.split(',').map((one) => findPlace(one, language));
    return {
      place: found.flatMap(({ place = [] }) => place).join(', ') || undefined,
      cities: [...new Set(found.flatMap((one) => one.cities))],
    };
  }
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

/**
 * Flexible dates take the first Friday that fits: "A" is any time, "M,2027-05" or "2027-05-01,2027-05-31" a
 * choice of months.
 */
function readDates(
  dateFrom: string | undefined,
  dateTo: string | undefined,
): Pick<Stay, 'from' | 'to' | 'nights'> {
  if (isDay(dateFrom) && isDay(dateTo) && dateTo > dateFrom) {
    return { from: dateFrom, to: dateTo, nights: Math.round((toTime(dateTo) - toTime(dateFrom)) / DAY) };
  }
  const [first = '', last = ''] = dateFrom?.match(/\d{4}-\d{2}(?:-\d{2})?/g) ?? [];
  const soon = Date.now() + 14 * DAY;
  const earliest = Math.max(soon, toTime(first.length === MONTH.length ? `${first}-01` : first) || soon);
  const friday = toDay(earliest + ((5 - new Date(earliest).getUTCDay() + 7) % 7) * DAY);
  // At the end of a month there may be none left in it.
  const from = isDay(last) && friday > last ? ([addDays(today(), 1), last].sort().at(-1) ?? last) : friday;
  const nights = Number(/^T,\d+,(\d+)/.exec(dateTo ?? '')?.[1] ?? (dateTo === 'W' ? 2 : 3));
  return { from, to: addDays(from, nights), nights };
}

const toDashes = (day: string) => day.replace(/^(\d{4})(\d{2})(\d{2})$/, '$1-$2-$3');

/** The rooms of a hotel page: "rooms[0].adults=2&rooms[0].childrenAge[0]=4" is "adults=2&ages=4". */
function readRooms(query: Query): Query {
  const adults: string[] = [];
  const ages: string[] = [];
  for (let room = 0; query[`rooms[${room}].adults`] !== undefined; room += 1) {
    adults.push(query[`rooms[${room}].adults`] ?? '');
    const children = Object.keys(query).filter((key) => key.startsWith(`rooms[${room}].childrenAge[`));
    ages.push(children.map((key) => query[key]).join(','));
  }
  return adults.length > 0 ? { adults: adults.join(';'), ages: ages.join(';') } : {};
}

/** The app's search, and its links to a hotel's page, call some things differently: here they get one name. */
export function unifyQuery(query: Query): Query {
  const { leisure, ch_ages, checkin, checkout, departureAirports } = query;
  return {
    ...query,
    ...(leisure && { destination: `L${leisure}` }),
    ...(ch_ages && { ages: ch_ages }),
    ...(checkin && checkout && { datefrom: toDashes(checkin), dateto: toDashes(checkout) }),
    ...(departureAirports && { origin: departureAirports }),
    ...readRooms(query),
  };
}

const isCabin = (text: string | undefined): text is Cabin => /^[AYPCF]$/.test(text ?? '');

export function readStay(anyQuery: Query, language: Language, unnamed: string): Stay {
  const query = unifyQuery(anyQuery);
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
    cabin: isCabin(query.flight_class) ? query.flight_class : undefined,
    isDirect: query.direct === '1',
  };
}

/** Spring and summer cost more, and so does a weekend. */
function seasonFactor(day: string): number {
  const date = new Date(`${day}T00:00:00Z`);
  const summer = Math.cos(((date.getUTCMonth() - 6.5) / 6) * Math.PI) * 0.16;
  return 1 + summer + (date.getUTCDay() >= 5 ? 0.08 : 0);
}

/** A hotel fills up sooner in one week than in another. */
const demandFactor = (hotel: Hotel, { from }: Stay) =>
  randomFor('demand', hotel.id, Math.floor(toTime(from) / DAY / 7)).between(0.9, 1.14);

/** A bed more or less than two. */
const occupancyFactor = ({ adults, children, rooms }: Stay) =>
  Math.max(0.86, 1 + ((adults + children * 0.5) / rooms - 2) * 0.12);

const CANCELLATION = 0.09;
/** What a package costs of its hotel and its flights together. */
const PACKAGE_SHARE = 0.9;

interface RateChoice {
  mealPlan?: MealPlan;
  /** Costs more, except in hotels where even the cheapest rooms can be cancelled. */
  canBeCancelled?: boolean;
  /** As it was before the discount. */
  isUndiscounted?: boolean;
}

/** Euros for everybody, the whole stay and whatever belongs to it: the one price of a stay, wherever it is shown. */
export function ratePrice(stay: Stay, hotel: Hotel, choice: RateChoice = {}): number {
  const { mealPlan = hotel.mealPlans[0], canBeCancelled, isUndiscounted } = choice;
  const travellers = stay.adults + stay.children;
  const discount = isUndiscounted ? 0 : hotel.discount;
  const room =
    hotel.nightlyPrice * seasonFactor(stay.from) * demandFactor(hotel, stay) * occupancyFactor(stay);
  const meals = (mealPlan - 1) * 9 * travellers;
  const nightly = (room * stay.rooms + meals) * (1 - discount);
  const surcharge = canBeCancelled && !hotel.isFlexible ? 1 + CANCELLATION : 1;
  const accommodation = nightly * stay.nights * surcharge;
  if (stay.mode === 'HO') {
    return Math.round(accommodation);
  }
  const together = accommodation + packageFlightPrice(stay, hotel.city);
  return Math.round(together * (isUndiscounted ? 1 : PACKAGE_SHARE));
}
