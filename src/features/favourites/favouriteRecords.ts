import type { HotelProduct } from '../hotels/hotelProduct';

/** The hotels that a traveller keeps in one city. There is always one at least. */
export type FavouriteCity = {
  /** When the latest hotel was added, in milliseconds since 1970. */
  dateAdded: number;
  /** By hotel id, each as it was when it was added, with the price of that day. */
  data: Readonly<Record<number, HotelProduct>>;
};

/** By what `getFavouriteCityId` gives for the searched city or region. */
export type Favourites = Readonly<Record<number, FavouriteCity>>;

/** A city's tile on the favourites tab. */
export type FavouriteCitySection = {
  id: number;
  name: string;
  image?: string;
  /** Of the hotels kept there. */
  count: number;
};

/** What a traveller does with favourites. */
export const FavouriteEventTypes = {
  /** Also the name of the event that the first hotel of a city publishes. */
  Add: 'FavouriteAdded',
  Remove: 'FavouriteRemoved',
  ClickOnCity: 'ClickOnCity',
  FindHotels: 'FindHotels',
} as const;
export type FavouriteEventTypes = (typeof FavouriteEventTypes)[keyof typeof FavouriteEventTypes];

/** Begin the ids of the requests that price one hotel; the hotel's id follows. */
export const FavouritesPricingIdTypes = {
  Results: 'favourites_results',
  Filters: 'favourites_filters',
  Status: 'favourites_status',
} as const;
