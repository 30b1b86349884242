import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { FlightSearchPreferences } from '../../search/model/searchRecords';
import type { GetSearchIdRepository } from './getSearchId';
import type { RetrieveSearch } from './retrieveSearch';

export type CreateSearch = (preferences: FlightSearchPreferences, requestId: string) => Promise<unknown>;

export const _createSearch = async function createSearch(
  getSearchId: GetSearchIdRepository,
  retrieveSearch: RetrieveSearch,
  preferences: FlightSearchPreferences,
  requestId: string,
): Promise<unknown> {
  const searchId = await getSearchId(preferences, requestId);
  return searchId ? retrieveSearch(searchId, preferences, requestId) : undefined;
};

/** Begins a search and gives its first results. */
export const createSearch: CreateSearch = withDependencies(
  atomicAction(_createSearch),
  ServiceKeys.GetSearchIdRepository,
  ServiceKeys.RetrieveSearchRepository,
);

const _updateSearch = function updateSearch(
  retrieveSearch: RetrieveSearch,
  searchId: string,
  preferences: FlightSearchPreferences,
  requestId: string,
): Promise<unknown> {
  return retrieveSearch(searchId, preferences, requestId);
};

export const updateSearch: RetrieveSearch = withDependencies(
  atomicAction(_updateSearch),
  ServiceKeys.RetrieveSearchRepository,
);
