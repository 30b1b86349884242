import type { RecentSearch } from '../../features/search/model/recentSearch';
import { keepChosenMonths } from './chosenMonths';
import { createPersistedStore } from './createStore';
import { keptFields, keptIf, keptList, keptWith } from './keptForm';
import { keptSearch } from './keptSearch';

export type RecentSearchesState = { recentSearches: RecentSearch[] };

export const initialState: RecentSearchesState = { recentSearches: [] };

const searchMask = keptWith(['destination', 'departureDate', 'travellers'], keptSearch);
const image = keptIf((stored) => typeof stored === 'string');
const recentSearch = keptWith(['id', 'searchProductType', 'searchMask'], keptFields({ searchMask, image }));

export const recentSearchesStore = keepChosenMonths(
  createPersistedStore(initialState, {
    name: 'recent-searches-store',
    forms: { recentSearches: keptList(recentSearch) },
  }),
  'recentSearches',
);
