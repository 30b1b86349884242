import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { UUIDGenerator } from '../../../core/services/tools/uuidGenerator';
import type { dpStore } from '../../../core/stores/dpStore';
import { type DpSearchOptions, defaultDpSearchOptions } from '../../../core/stores/searchDefaults';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import type { userStore } from '../../../core/stores/userStore';
import type { CleanOngoingRequests } from '../../hotels/search/actions/cleanOngoingHotelRequests';
import {
  type ResultList,
  type ResultsTracking,
  startSearch,
  updateSearch,
} from '../../hotels/search/liveSearch/resultList';
import type { GetDefaultDpSortConfiguration } from '../../hotels/search/query/getDefaultSortConfiguration';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import type { dpMapStore } from '../dpMapStore';
import type { DpProduct } from '../dpProduct';
import { getHotel } from './dpProductRules';
import {
  DpSearchAndFiltersRequestIdTypeMap,
  DpSearchAndFiltersRequestIdType as Searches,
} from './dpRequestIds';
import type { DpSearchKind, DpSearchResultsAndFiltersRepository } from './packageLiveSearch';

type Tracking = ResultsTracking<DpProduct>;
type DpList = ResultList<DpSearchKind>;
type State<S extends { getState: unknown; setState: unknown }> = Pick<S, 'getState' | 'setState'>;

/** The package results, for their first search and all that follow. */
export const describeDpList = (
  store: State<typeof dpStore>,
  search: DpSearchResultsAndFiltersRepository,
  tracking: Tracking,
): DpList => ({
  store,
  search,
  tracking,
  requestIds: DpSearchAndFiltersRequestIdTypeMap[Searches.Regular],
  getHotel,
  view: 'list',
});

const describeMap = (
  store: State<typeof dpMapStore>,
  search: DpSearchResultsAndFiltersRepository,
  tracking: Tracking,
): DpList => ({
  store,
  search,
  tracking,
  requestIds: DpSearchAndFiltersRequestIdTypeMap[Searches.Map],
  getHotel,
  view: 'map',
});

/** Every new search starts from here, whatever the one before was sorted and filtered by. */
export const getFirstDpOptions = (
  { getState }: Pick<typeof userStore, 'getState'>,
  getSortConfiguration: GetDefaultDpSortConfiguration,
): DpSearchOptions => ({
  ...defaultDpSearchOptions,
  sort: getSortConfiguration().defaultSortValue,
  isUserAuthorized: Boolean(getState().user.data),
});

const fromResults = (preferences: DpSearchPreferences): DpSearchPreferences => ({
  ...preferences,
  vtSubSource: TrackingSubsources.DPSearchResults,
});

export type UpdateDpSearch = (
  searchPreferences: DpSearchPreferences,
  changes?: Partial<DpSearchOptions>,
) => Promise<void>;

/** Sorts, filters or pages the results. An offset above 0 adds the next page. */
export const updateDpSearch: UpdateDpSearch = withDependencies(
  atomicAction(function updateDpSearch(
    store: State<typeof dpStore>,
    tracking: Tracking,
    search: DpSearchResultsAndFiltersRepository,
    cleanUp: CleanOngoingRequests,
    searchPreferences: DpSearchPreferences,
    changes: Partial<DpSearchOptions> = defaultDpSearchOptions,
  ) {
    cleanUp();
    return updateSearch(describeDpList(store, search, tracking), fromResults(searchPreferences), changes);
  }),
  ServiceKeys.DpStore,
  ServiceKeys.DpTrackingHelper,
  ServiceKeys.DpSearchResultsAndFiltersRepository,
  ServiceKeys.CleanOngoingDpRequests,
);

export type SearchDp = (searchPreferences: DpSearchPreferences) => Promise<void>;

/** Begins a search on the map, which then frames what was found. */
export const searchDpMap: SearchDp = withDependencies(
  atomicAction(function searchDpMap(
    store: State<typeof dpMapStore>,
    user: Pick<typeof userStore, 'getState'>,
    getSortConfiguration: GetDefaultDpSortConfiguration,
    search: DpSearchResultsAndFiltersRepository,
    tracking: Tracking,
    uuidGenerator: Pick<UUIDGenerator, 'generate'>,
    searchPreferences: DpSearchPreferences,
  ) {
    return startSearch(
      describeMap(store, search, tracking),
      searchPreferences,
      getFirstDpOptions(user, getSortConfiguration),
      uuidGenerator.generate(),
    );
  }),
  ServiceKeys.DpMapStore,
  ServiceKeys.UserStore,
  ServiceKeys.GetDefaultDpSortConfiguration,
  ServiceKeys.DpSearchResultsAndFiltersRepository,
  ServiceKeys.DpTrackingHelper,
  ServiceKeys.UUIDGenerator,
);

export type UpdateDpMapSearch = (changes: Partial<DpSearchOptions>) => Promise<void>;

/** Searches the map's window, or with other filters. */
export const updateDpMapSearch: UpdateDpMapSearch = withDependencies(
  atomicAction(async function updateDpMapSearch(
    store: State<typeof dpMapStore>,
    tracking: Tracking,
    search: DpSearchResultsAndFiltersRepository,
    cleanUp: CleanOngoingRequests,
    changes: Partial<DpSearchOptions>,
  ) {
    const { searchPreferences } = store.getState();
    if (!searchPreferences) {
      throw new Error('The map has no search');
    }
    cleanUp();
    await updateSearch(describeMap(store, search, tracking), fromResults(searchPreferences), changes);
  }),
  ServiceKeys.DpMapStore,
  ServiceKeys.DpTrackingHelper,
  ServiceKeys.DpSearchResultsAndFiltersRepository,
  ServiceKeys.CleanOngoingDpMapRequests,
);
