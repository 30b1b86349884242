import { type City, cities } from '../world/cities';
import { countryName, placeName } from '../world/geography';
import { hotels } from '../world/hotels';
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

/** How well a phrase fits one of the names: its start, the start of a word, or not at all. */
function closeness(phrase: string, names: readonly string[]): number {
  const wanted = simplify(phrase);
  return Math.max(
    ...names.map(simplify).map((name) => {
      if (name === wanted) {
        return 300;
      }
      return name.startsWith(wanted)
        ? 200
        : name.split(/[\s\-'’]+/).some((word) => word.startsWith(wanted))
          ? 100
          : 0;
    }),
  );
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
  const score = scoring(phrase);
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
  const score = scoring(phrase);
  return best([
    ...cities.map((city) => ({
      item: describeCity(city, language),
      score: score(cityNames(city), city.popularity),
    })),
    ...regions.map((region) => {
      const byName = score(regionNames(region), region.popularity);
      const member = cities.find(
        (city) => region.cities.includes(city.name) && closeness(phrase, cityNames(city)) > 0,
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
    ...hotels.map((hotel) => ({
      item: describeHotel(hotel, language),
      score: score([hotel.name], HOTEL_POPULARITY),
    })),
  ]);
}
