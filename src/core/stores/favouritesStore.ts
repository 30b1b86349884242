import type { FavouriteCitySection, Favourites } from '../../features/favourites/favouriteRecords';
import type { HotelSearchPreferences } from '../../features/search/model/searchRecords';
import { isRecord } from '../isRecord';
import { Resource } from '../resource';
import { createPersistedStore } from './createStore';

export type FavouritesState = {
  favourites: Favourites;
  /** The search that prices the hotels of each city. It outlives the city's last hotel. */
  favouritesPreferences: Readonly<Record<number, HotelSearchPreferences>>;
  /** The tiles of the last load, for use without a connection. */
  cachedSections: FavouriteCitySection[];
  /** The tiles that the favourites tab shows. */
  adaptedSections: Resource<FavouriteCitySection[]>;
};

export const initialState: FavouritesState = {
  favourites: {},
  favouritesPreferences: {},
  cachedSections: [],
  adaptedSections: new Resource<FavouriteCitySection[]>([], true),
};

const isRecordOf = (isSound: (entry: unknown) => boolean) => (stored: unknown) =>
  isRecord(stored) && Object.values(stored).every(isSound);

/** What the traveller keeps belongs to the device: signing out leaves it alone. */
export const favouritesStore = createPersistedStore(initialState, {
  name: 'favourites-store',
  version: 1,
  fields: ['favourites', 'favouritesPreferences', 'cachedSections'],
  checks: {
    favourites: isRecordOf((city) => isRecord(city) && isRecordOf(isRecord)(city.data)),
    favouritesPreferences: isRecordOf(isRecord),
    cachedSections: (stored) => Array.isArray(stored) && stored.every(isRecord),
  },
});
