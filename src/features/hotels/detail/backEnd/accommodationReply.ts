import { isRecord } from '../../../../core/isRecord';
import { readField } from '../../../../core/readField';
import type { Coordinates, TimeWindow } from '../../hotelDetailRecords';

type Place = { label: string };

/** What the registry knows of a hotel, as far as the app reads it. */
export type AccommodationReply = {
  accommodation: {
    descriptions: { title: string; value: string }[];
    services: { type: string; label: string; hasCost: boolean }[];
    address?: string | null;
    coordinates?: Coordinates;
    phone?: string;
    checkin?: TimeWindow;
    checkout?: TimeWindow;
    images?: string[];
    opinion?: { trustYou?: unknown } | null;
  };
  /** The hotel's own city and country come first. */
  cities: (Place & { coordinates?: Coordinates })[];
  countries?: Place[];
};

function isAccommodationReply(body: unknown): body is AccommodationReply {
  return (
    isRecord(body) &&
    isRecord(body.accommodation) &&
    Array.isArray(body.accommodation.descriptions) &&
    Array.isArray(body.accommodation.services) &&
    Array.isArray(body.cities) &&
    isRecord(body.cities[0]) &&
    (!body.accommodation.address || (Array.isArray(body.countries) && isRecord(body.countries[0])))
  );
}

const hasText = (entry: unknown, field: string) => typeof readField(entry, field) === 'string';

/** Half a place is none. */
const readCoordinates = (place?: Coordinates): Coordinates | undefined =>
  place && Number.isFinite(place.latitude) && Number.isFinite(place.longitude) ? place : undefined;

/** An entry that can't be read costs itself, not the page. */
export function readAccommodationReply(body: unknown): AccommodationReply {
  if (!isAccommodationReply(body)) {
    throw new Error('The reply describes no hotel');
  }
  const { accommodation, cities } = body;
  return {
    ...body,
    accommodation: {
      ...accommodation,
      descriptions: accommodation.descriptions.filter((entry) => hasText(entry, 'value')),
      services: accommodation.services.filter((entry) => hasText(entry, 'label')),
      images: accommodation.images?.filter((address) => typeof address === 'string'),
      coordinates: readCoordinates(accommodation.coordinates),
    },
    cities: cities
      .filter(isRecord)
      .map((city) => ({ ...city, coordinates: readCoordinates(city.coordinates) })),
  };
}
