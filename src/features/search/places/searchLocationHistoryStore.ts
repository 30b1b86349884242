import { createPersistedStore } from '../../../core/stores/createStore';
import { keptList, keptRecord } from '../../../core/stores/keptForm';
import { keptPlace } from '../../../core/stores/keptSearch';
import type { SearchLocation } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';

type ProductHistory = { origin?: SearchLocation[]; destination?: SearchLocation[] };

/** The places chosen last, newest first. */
export type SearchLocationHistoryState = Partial<Record<SearchProductType, ProductHistory>>;

export const initialState: SearchLocationHistoryState = {};

const history = keptRecord(keptList(keptPlace));

export const searchLocationHistoryStore = createPersistedStore(initialState, {
  name: 'search-location-history-store',
  forms: Object.fromEntries(Object.values(SearchProductType).map((product) => [product, history])),
});

const noLocations: SearchLocation[] = [];

export const selectSearchLocationHistoryByType =
  (productType: SearchProductType, isSelectingOrigin: boolean) =>
  (state: SearchLocationHistoryState): SearchLocation[] =>
    state[productType]?.[isSelectingOrigin ? 'origin' : 'destination'] ?? noLocations;
