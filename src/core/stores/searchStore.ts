import type { SearchMaskError } from '../../features/search/model/searchMaskError';
import type { SearchProductViewModel } from '../../features/search/model/searchProductViewModel';
import type { SearchPreferences } from '../../features/search/model/searchRecords';
import { keepChosenMonths } from './chosenMonths';
import { createPersistedStore } from './createStore';
import { keptRecord } from './keptForm';
import { keptSearch } from './keptSearch';

export type SearchState = {
  /** The tab chosen on the search form. */
  selectedProduct?: SearchProductViewModel;
  mainSearchPreferences: Partial<SearchPreferences>;
  /** Of the searches started from the inspiration section. */
  inspirationSearchPreferences: Partial<SearchPreferences>;
  searchMaskError?: SearchMaskError | null;
};

export const initialState: SearchState = {
  selectedProduct: undefined,
  mainSearchPreferences: { flight: undefined, hotel: undefined, dp: undefined },
  inspirationSearchPreferences: { dp: undefined, flight: undefined, hotel: undefined },
  searchMaskError: undefined,
};

const keptSearches = keptRecord(keptSearch);

export const searchStore = keepChosenMonths(
  createPersistedStore(initialState, {
    name: 'search-store',
    version: 1,
    fields: ['mainSearchPreferences', 'inspirationSearchPreferences'],
    forms: { mainSearchPreferences: keptSearches, inspirationSearchPreferences: keptSearches },
  }),
  'mainSearchPreferences',
  'inspirationSearchPreferences',
);
