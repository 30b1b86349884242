import { type City, cities } from '../world/cities';
import { countryName, placeName } from '../world/geography';
import { listHotelNames } from '../world/hotels';
import { type Language, languages } from '../world/languages';
import { type Region, regions } from '../world/regions';
import {
  describeAirport,
  describeCity,
  describeCountry,
  describeHotel,
  describeRegion,
  type PlaceItem,
} from './describe';

interface Found<T> {
  item: T;
  score: number;
}

type PlaceWithAirports = PlaceItem & { subItems: { item: PlaceItem }[] };

const COUNTRY_POPULARITY = 60;
const HOTEL_POPULARITY = 20;
const AIRPORTS_OF_A_COUNTRY = 8;
const MOST_HOTELS = 20;

const countries = [...new Set(cities.map(({ country }) => country))];

const inAllLanguages = (nameIn: (language: Language) => string) => languages.map(nameIn);
const cityNames = (city: City) => inAllLanguages((language) => placeName(city, language));
const regionNames = ({ name, names }: Region) => [name, ...Object.values(names ?? {})];
const countryNames = (code: string) => inAllLanguages((language) => countryName(code, language));

function simplify(text: string): string {
  return text
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .toLowerCase()
    .trim();
}

/** Every word of a simplified name follows a blank, so that its start is found at once. */
const toWords = (name: string) => ` ${simplify(name).replace(/[\s\-'’]+/g, ' ')}`;

const knownWords = new Map<string, string>();

/** Names are simplified once, not at every keystroke. */
function wordsOf(name: string): string {
  const words = knownWords.get(name) ?? toWords(name);
  knownWords.set(name, words);
  return words;
}

/** How well a phrase, as words, fits a name: all of it, its start, the start of a word, or not at all. */
function closenessOf(phrase: string, name: string): number {
  if (name.startsWith(phrase)) {
    return name.length === phrase.length ? 300 : 200;
  }
  return name.includes(phrase) ? 100 : 0;
}

const closeness = (phrase: string, names: readonly string[]) =>
  Math.max(...names.map((name) => closenessOf(phrase, wordsOf(name))));

let hotels: { id: number; name: string; city: City; words: string }[] | undefined;

function findHotels(words: string, language: Language): Found<PlaceItem>[] {
  hotels ??= listHotelNames().map((hotel) => ({ ...hotel, words: toWords(hotel.name) }));
  return hotels
    .map((hotel) => ({ hotel, close: closenessOf(words, hotel.words) }))
    .filter(({ close }) => close > 0)
    .sort((one, other) => other.close - one.close)
    .slice(0, MOST_HOTELS)
    .map(({ hotel, close }) => ({
      item: describeHotel(hotel, language),
      score: close + HOTEL_POPULARITY,
    }));
}

/** Below 0 is not found at all. */
const scoring = (phrase: string) => (names: readonly string[], popularity: number) => {
  const close = closeness(phrase, names);
  return close > 0 ? close + popularity : -1;
};

function best<T>(found: readonly Found<T>[]): T[] {
  return [...found]
    .filter(({ score }) => score >= 0)
    .sort((one, other) => other.score - one.score)
    .map(({ item }) => item);
}

/** Places to fly from or to. A city with a code of its own comes first, with its airports below it. */
export function findAirportPlaces(phrase: string, language: Language): PlaceWithAirports[] {
  const score = scoring(toWords(phrase));
  const airports = (city: City) =>
    city.airports.map(({ iata }) => ({ item: describeAirport(city, iata, language) }));
  const together = (members: readonly City[]) =>
    [...members]
      .sort((one, other) => other.popularity - one.popularity)
      .flatMap(airports)
      .slice(0, AIRPORTS_OF_A_COUNTRY);

  return best([
    ...cities.flatMap((city) => {
      const { metropolitanCode, popularity } = city;
      const cityScore = score(
        metropolitanCode ? [...cityNames(city), metropolitanCode] : cityNames(city),
        popularity,
      );
      if (metropolitanCode && cityScore >= 0) {
        const item = { ...describeAirport(city, metropolitanCode, language), subItems: airports(city) };
        return [{ item, score: cityScore }];
      }
      return city.airports.map(({ iata, name }, index) => ({
        item: { ...describeAirport(city, iata, language), subItems: [] },
        score: Math.max(cityScore - index, score([iata, name], popularity)),
      }));
    }),
    ...regions.map((region) => ({
      item: {
        ...describeRegion(region, 'Region', language),
        subItems: together(cities.filter(({ name }) => region.cities.includes(name))),
      },
      score: score(regionNames(region), region.popularity),
    })),
    ...countries.map((code) => ({
      item: {
        ...describeCountry(code, language),
        subItems: together(cities.filter(({ country }) => country === code)),
      },
      score: score(countryNames(code), COUNTRY_POPULARITY),
    })),
  ]);
}

/** Places to stay in. */
export function findDestinations(phrase: string, language: Language): PlaceItem[] {
  const words = toWords(phrase);
  const score = scoring(words);
  return best([
    ...cities.map((city) => ({
      item: describeCity(city, language),
      score: score(cityNames(city), city.popularity),
    })),
    ...regions.map((region) => {
      const byName = score(regionNames(region), region.popularity);
      const member = cities.find(
        (city) => region.cities.includes(city.name) && closeness(words, cityNames(city)) > 0,
      );
      const item = describeRegion(region, 'Tag', language);
      return byName >= 0 || !member
        ? { item, score: byName }
        : { item: { ...item, matchInfo: placeName(member, language) }, score: region.popularity };
    }),
    ...countries.map((code) => ({
      item: describeCountry(code, language),
      score: score(countryNames(code), COUNTRY_POPULARITY),
    })),
    ...findHotels(words, language),
  ]);
}
