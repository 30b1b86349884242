import type { Domain } from '../domain';
import { hotelPicture, placePicture } from '../pictureAddresses';
import { citiesById, cityOfAirport } from '../world/geography';
import { hotelsById } from '../world/hotels';
import { regionsByCode } from '../world/regions';

type Id = string | number;

interface PlaceIds {
  fallbacks?: boolean;
  cities?: Id[];
  iatas?: string[];
  tags?: string[];
  countries?: string[];
  hotels?: Id[];
}

const listOfIds = { type: 'array' };
const placeIds = {
  body: {
    type: 'object',
    properties: {
      cities: listOfIds,
      iatas: listOfIds,
      tags: listOfIds,
      countries: listOfIds,
      hotels: listOfIds,
    },
  },
};

/** Finds a picture for each place. */
export const placeImages: Domain = async (app) => {
  app.post<{ Body: PlaceIds }>('/staticdb/v3/image', { schema: placeIds }, async ({ body }) => {
    /** Places nobody knows get the picture of their kind, if the caller takes one. */
    const find = <T extends Id, N extends string>(
      ids: T[] | undefined,
      name: N,
      isKnown: (id: T) => boolean,
      address: (id: T) => string,
    ) =>
      (ids ?? [])
        .filter((id) => body.fallbacks || isKnown(id))
        .map((id) => ({ [name]: id, url: address(id) }) as Record<N, T> & { url: string });

    return {
      cities: find(
        body.cities,
        'id',
        (id) => citiesById.has(Number(id)),
        (id) => placePicture('city', id),
      ),
      iatas: find(
        body.iatas,
        'iata',
        (code) => cityOfAirport(code) !== undefined,
        (code) => placePicture('iata', code),
      ),
      tags: find(
        body.tags,
        'tag',
        (code) => regionsByCode.has(code),
        (code) => placePicture('tag', code),
      ),
      countries: find(
        body.countries,
        'country',
        () => true,
        (code) => placePicture('country', code),
      ),
      hotels: find(
        body.hotels,
        'id',
        (id) => hotelsById.has(Number(id)),
        (id) => hotelPicture(id, 0),
      ),
    };
  });
};
