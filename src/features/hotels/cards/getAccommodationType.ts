import type { CVProduct } from '../search/client/cvProduct';
import type { HotelCardsDictionary } from './hotelCardsDictionary';

type PropertyType = keyof HotelCardsDictionary['propertyType'];

/** By the back end's number of the type, from 1 on. */
const propertyTypes: readonly PropertyType[] = [
  'hotel',
  'resort',
  'apartment',
  'hostel',
  'motel',
  'countryhouse',
  'guesthouse',
  'bedandbreakfast',
  'villa',
  'boatsandcruise',
  'campsite',
  'riad',
  'ryokan',
  'aparthotel',
];

export function getAccommodationTypeCopy(typeId: number, { propertyType }: HotelCardsDictionary): string {
  const type: PropertyType | undefined = propertyTypes[typeId - 1];
  return type ? propertyType[type] : '';
}

type Input = { product: Pick<CVProduct, 'accommodation' | 'geo'>; dictionary: HotelCardsDictionary };

/** "HOTEL in Rome, Italy" */
export function getAccommodationType({ product: { accommodation, geo }, dictionary }: Input): string {
  const type = getAccommodationTypeCopy(accommodation.typeId, dictionary).toUpperCase();
  const place = [geo.cityDisplayName, geo.countryName].filter(Boolean).join(', ');
  return place ? `${type} ${dictionary.cards.hotelLocationJunction} ${place}` : type;
}

export const getCVAccommodationType = (product: Input['product'], dictionary: HotelCardsDictionary): string =>
  getAccommodationType({ product, dictionary });
