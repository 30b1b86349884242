import type { RecentSearch } from '../../features/search/model/recentSearch';
import { isRecord } from '../isRecord';
import { createPersistedStore } from './createStore';

export type RecentSearchesState = { recentSearches: RecentSearch[] };

export const initialState: RecentSearchesState = { recentSearches: [] };

export const recentSearchesStore = createPersistedStore(initialState, {
  name: 'recent-searches-store',
  checks: { recentSearches: (stored) => Array.isArray(stored) && stored.every(isRecord) },
});
