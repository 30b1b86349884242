import type { FavouriteCitySection, Favourites } from '../../features/favourites/favouriteRecords';
import type { HotelSearchPreferences } from '../../features/search/model/searchRecords';
import { isObjectEmpty } from '../isObjectEmpty';
import { isRecord } from '../isRecord';
import { Resource } from '../resource';
import { keepChosenMonths } from './chosenMonths';
import { createPersistedStore } from './createStore';
import { keptFields, keptIf, keptList, keptRecord, keptWith } from './keptForm';
import { keptSearch } from './keptSearch';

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

const hotel = keptWith(['accommodation'], keptFields({ accommodation: keptIf(isRecord) }));
const hotels = keptRecord(hotel);
const city = keptWith(
  ['data'],
  keptFields({
    data: {
      read(stored) {
        const kept = hotels.read(stored);
        return isRecord(kept) && !isObjectEmpty(kept) ? kept : undefined;
      },
    },
  }),
);

/** What the traveller keeps belongs to the device: signing out leaves it alone. */
export const favouritesStore = keepChosenMonths(
  createPersistedStore(initialState, {
    name: 'favourites-store',
    version: 1,
    fields: ['favourites', 'favouritesPreferences', 'cachedSections'],
    forms: {
      favourites: keptRecord(city),
      favouritesPreferences: keptRecord(keptSearch),
      cachedSections: keptList(keptIf(isRecord)),
    },
  }),
  'favouritesPreferences',
);
