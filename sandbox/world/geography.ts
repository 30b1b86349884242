import { DECountriesWithPhonePrefix } from '../../src/data/countries/de';
import { ENCountriesWithPhonePrefix } from '../../src/data/countries/en';
import { ESCountriesWithPhonePrefix } from '../../src/data/countries/es';
import { FRCountriesWithPhonePrefix } from '../../src/data/countries/fr';
import { ITCountriesWithPhonePrefix } from '../../src/data/countries/it';
import { PTCountriesWithPhonePrefix } from '../../src/data/countries/pt';
import { type Airport, type City, cities, type Position } from './cities';
import type { Language } from './languages';

const countryNames: Record<Language, ReadonlyMap<string, string>> = {
  en: namesOf(ENCountriesWithPhonePrefix),
  de: namesOf(DECountriesWithPhonePrefix),
  es: namesOf(ESCountriesWithPhonePrefix),
  fr: namesOf(FRCountriesWithPhonePrefix),
  it: namesOf(ITCountriesWithPhonePrefix),
  pt: namesOf(PTCountriesWithPhonePrefix),
};

function namesOf(countries: readonly { code: string; name: string }[]): ReadonlyMap<string, string> {
  return new Map(countries.map(({ code, name }) => [code, name]));
}

/** Countries that are flown to although travellers can't pick them as their own. */
const furtherCountries: Record<string, Record<Language, string>> = {
  CA: { en: 'Canada', de: 'Kanada', es: 'Canadá', fr: 'Canada', it: 'Canada', pt: 'Canadá' },
};

export function countryName(code: string, language: Language): string {
  return countryNames[language].get(code) ?? furtherCountries[code]?.[language] ?? code;
}

/** The name of a city or a region. */
export function placeName({ name, names }: Pick<City, 'name' | 'names'>, language: Language): string {
  return names?.[language] ?? name;
}

/** Ids from another catalogue, which the app's built-in deals carry. */
const foreignIds: Readonly<Record<string, number>> = {
  London: 141660,
  Paris: 139497,
  Barcelona: 136284,
  Amsterdam: 147076,
  Lisbon: 150683,
};

export const citiesById: ReadonlyMap<number, City> = new Map(
  cities.flatMap((city) =>
    [city.id, foreignIds[city.name]].flatMap((id) => (id === undefined ? [] : [[id, city] as const])),
  ),
);

const citiesByAirport: ReadonlyMap<string, City> = new Map(
  cities.flatMap((city) => [
    ...(city.metropolitanCode ? [[city.metropolitanCode, city] as const] : []),
    ...city.airports.map((airport) => [airport.iata, city] as const),
  ]),
);

/** The city of an airport, or of the code that stands for all the airports of a city. */
export function cityOfAirport(code: string): City | undefined {
  return citiesByAirport.get(code);
}

/** One airport, or all those that a city's code stands for. */
export function airportsOf(code: string): readonly Airport[] {
  const city = citiesByAirport.get(code);
  const airport = city?.airports.find(({ iata }) => iata === code);
  return airport ? [airport] : (city?.airports ?? []);
}

const EARTH_DIAMETER_IN_KM = 12742;

export function kilometresBetween(
  [latitude, longitude]: Position,
  [otherLatitude, otherLongitude]: Position,
): number {
  const radians = Math.PI / 180;
  const chord =
    Math.sin(((otherLatitude - latitude) * radians) / 2) ** 2 +
    Math.cos(latitude * radians) *
      Math.cos(otherLatitude * radians) *
      Math.sin(((otherLongitude - longitude) * radians) / 2) ** 2;
  return EARTH_DIAMETER_IN_KM * Math.asin(Math.sqrt(chord));
}
