import { createPersistedStore } from '../../../core/stores/createStore';
import type { SearchLocation } from '../model/searchRecords';
import type { SearchProductType } from '../model/searchVocabulary';

type ProductHistory = { origin?: SearchLocation[]; destination?: SearchLocation[] };

/** The places chosen last, newest first. */
export type SearchLocationHistoryState = Partial<Record<SearchProductType, ProductHistory>>;

export const initialState: SearchLocationHistoryState = {};

export const searchLocationHistoryStore = createPersistedStore(initialState, {
  name: 'search-location-history-store',
});

const noLocations: SearchLocation[] = [];

export const selectSearchLocationHistoryByType =
  (productType: SearchProductType, isSelectingOrigin: boolean) =>
  (state: SearchLocationHistoryState): SearchLocation[] =>
    state[productType]?.[isSelectingOrigin ? 'origin' : 'destination'] ?? noLocations;
