import { isRecord } from '../../isRecord';
import { readList } from '../../readField';
import { readText } from '../../readText';

export enum PlaceIdType {
  CityId = 1,
  IataCode = 2,
  Tag = 3,
  CountryCode = 4,
  Hotel = 5,
}

export type PlaceId = { type: PlaceIdType; value: number | string };
export type PlaceImage = { id: PlaceId; url?: string };

/** The lists of the images back end, and the field that holds the id in their replies. */
const placeLists = [
  { type: PlaceIdType.CityId, list: 'cities', idField: 'id' },
  { type: PlaceIdType.IataCode, list: 'iatas', idField: 'iata' },
  { type: PlaceIdType.Tag, list: 'tags', idField: 'tag' },
  { type: PlaceIdType.CountryCode, list: 'countries', idField: 'country' },
  { type: PlaceIdType.Hotel, list: 'hotels', idField: 'id' },
] as const;

type PlaceList = (typeof placeLists)[number]['list'];
type PlaceImagesRequest = { fallbacks: true } & Partial<Record<PlaceList, PlaceId['value'][]>>;

export function fromPlaceIdsToRequest(placeIds: readonly PlaceId[]): PlaceImagesRequest {
  const request: PlaceImagesRequest = { fallbacks: true };
  for (const { type, list } of placeLists) {
    request[list] = placeIds.filter((id) => id.type === type).map(({ value }) => value);
  }
  return request;
}

export const isPlaceImagesReply = (reply: unknown): boolean =>
  isRecord(reply) && placeLists.some(({ list }) => Array.isArray(reply[list]));

export function fromResponseToPlaces(reply: unknown): PlaceImage[] {
  return placeLists.flatMap(({ type, list, idField }) =>
    readList(reply, list)
      .filter(isRecord)
      .flatMap((entry): PlaceImage[] => {
        const { [idField]: value, url } = entry;
        const isId = typeof value === 'string' || typeof value === 'number';
        return isId ? [{ id: { type, value }, url: readText(url) }] : [];
      }),
  );
}
