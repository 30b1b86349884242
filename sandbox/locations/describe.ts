import type { City } from '../world/cities';
import { countryName, placeName } from '../world/geography';
import type { Hotel } from '../world/hotels';
import type { Language } from '../world/languages';
import type { Region } from '../world/regions';

/** A place as the location service tells of it. */
export interface PlaceItem {
  type: 'Airport' | 'City' | 'Tag' | 'Country' | 'Region' | 'Hotel';
  id: string;
  code: string;
  name: string;
  /** The city of an airport. */
  location: string;
  additionalInfo: string;
  countryCode: string;
  /** The city of a hotel. */
  cityId?: string;
  /** Why a tag was found, when it wasn't for its name. */
  matchInfo?: string;
}

const allAirports: Record<Language, string> = {
  en: 'All airports',
  de: 'Alle Flughäfen',
  es: 'Todos los aeropuertos',
  fr: 'Tous les aéroports',
  it: 'Tutti gli aeroporti',
  pt: 'Todos os aeroportos',
};

/** The code may stand for all the airports of the city. */
export function describeAirport(city: City, code: string, language: Language): PlaceItem {
  return {
    type: 'Airport',
    id: code,
    code,
    name: city.airports.find(({ iata }) => iata === code)?.name ?? allAirports[language],
    location: placeName(city, language),
    additionalInfo: countryName(city.country, language),
    countryCode: city.country,
  };
}

export function describeCity(city: City, language: Language): PlaceItem {
  return {
    type: 'City',
    id: String(city.id),
    code: String(city.id),
    name: placeName(city, language),
    location: placeName(city, language),
    additionalInfo: countryName(city.country, language),
    countryCode: city.country,
  };
}

export function describeRegion(region: Region, type: 'Region' | 'Tag', language: Language): PlaceItem {
  return {
    type,
    id: region.code,
    code: region.code,
    name: placeName(region, language),
    location: '',
    additionalInfo: countryName(region.country, language),
    countryCode: region.country,
  };
}

export function describeCountry(code: string, language: Language): PlaceItem {
  return {
    type: 'Country',
    id: code,
    code,
    name: countryName(code, language),
    location: '',
    additionalInfo: '',
    countryCode: code,
  };
}

export function describeHotel(
  { id, name, city }: Pick<Hotel, 'id' | 'name' | 'city'>,
  language: Language,
): PlaceItem {
  return {
    type: 'Hotel',
    id: String(id),
    code: String(id),
    name,
    location: placeName(city, language),
    additionalInfo: `${placeName(city, language)}, ${countryName(city.country, language)}`,
    countryCode: city.country,
    cityId: String(city.id),
  };
}
