import { Hosts } from '../src/core/config/hosts';

const folder = `${Hosts.images}/corvanta-contenthub/image/upload/v1`;

export type PlaceKind = 'city' | 'iata' | 'tag' | 'country';

export function placePicture(kind: PlaceKind, id: string | number): string {
  return `${folder}/places/${kind}/${id}.jpg`;
}

/** The first picture, 0, shows the house. */
export function hotelPicture(hotelId: string | number, index: number): string {
  return `${folder}/hotels/${hotelId}/${index}.jpg`;
}

export function portrait(accountId: string): string {
  return `${folder}/people/${accountId}.png`;
}
