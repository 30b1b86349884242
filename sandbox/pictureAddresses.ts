import { Hosts } from '../src/core/config/hosts';
import { NetworkAssets } from '../src/core/networking/networkAssets';

const folder = `${Hosts.images}/corvanta-contenthub/image/upload/v1`;

type PlaceKind = 'city' | 'iata' | 'tag' | 'country';

export function placePicture(kind: PlaceKind, id: string | number): string {
  return `${folder}/places/${kind}/${id}.jpg`;
}

/** The first picture, 0, shows the house. */
export function hotelPicture(hotelId: string | number, index: number): string {
  return `${folder}/hotels/${hotelId}/${index}.jpg`;
}

export function airlineIcon(code: string): string {
  return `${NetworkAssets.airlineIcons}${code}.png`;
}

export function portrait(accountId: string): string {
  return `${folder}/people/${accountId}.png`;
}

type Extra = 'car' | 'car-rental' | 'parking';

/** What is bought beside flights and hotels, and the marks of those who sell it. */
export function extraPicture(name: Extra): string {
  return `${folder}/extras/${name}.png`;
}

/** A banner with its words in a language. */
export function campaignPicture(language: string, type: string): string {
  return `${folder}/campaigns/${language}/${type}.png`;
}
