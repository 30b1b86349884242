import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { UUIDGenerator } from '../../../../core/services/tools/uuidGenerator';
import type { hotelFiltersStore } from '../../../../core/stores/hotelFiltersStore';
import type { hotelStore } from '../../../../core/stores/hotelStore';
import { defaultHotelSearchOptions, type HotelSearchOptions } from '../../../../core/stores/searchDefaults';
import { TrackingSubsources } from '../../../../core/stores/trackingSubsources';
import type { userStore } from '../../../../core/stores/userStore';
import type { HotelSearchPreferences } from '../../../search/model/searchRecords';
import type { HotelProduct } from '../../hotelProduct';
import type { HotelSearchKind, HotelSearchResultsAndFiltersRepository } from '../hotelLiveSearch';
import type { hotelMapStore } from '../hotelMapStore';
import {
  HotelSearchAndFiltersRequestIdTypeMap,
  HotelSearchAndFiltersRequestIdType as Searches,
} from '../hotelRequestIds';
import { type ResultList, type ResultsTracking, startSearch, updateSearch } from '../liveSearch/resultList';
import type { GetDefaultHotelSortConfiguration } from '../query/getDefaultSortConfiguration';
import type { CleanOngoingRequests } from './cleanOngoingHotelRequests';
import type { SetPartialHotelProducts } from './hotelStateSetters';

type Tracking = ResultsTracking<HotelProduct>;
type HotelList = ResultList<HotelSearchKind>;
type State<S extends { getState: unknown; setState: unknown }> = Pick<S, 'getState' | 'setState'>;

const getHotel = (product: HotelProduct) => product;

const describeList = (
  store: State<typeof hotelStore>,
  search: HotelSearchResultsAndFiltersRepository,
  tracking: Tracking,
): HotelList => ({
  store,
  search,
  tracking,
  requestIds: HotelSearchAndFiltersRequestIdTypeMap[Searches.Regular],
  getHotel,
  view: 'list',
});

const describeMap = (
  store: State<typeof hotelMapStore>,
  search: HotelSearchResultsAndFiltersRepository,
  tracking: Tracking,
): HotelList => ({
  store,
  search,
  tracking,
  requestIds: HotelSearchAndFiltersRequestIdTypeMap[Searches.Map],
  getHotel,
  view: 'map',
});

const getFirstOptions = (
  { getState }: Pick<typeof userStore, 'getState'>,
  getSortConfiguration: GetDefaultHotelSortConfiguration,
): HotelSearchOptions => ({
  ...defaultHotelSearchOptions,
  sort: getSortConfiguration().defaultSortValue,
  isUserAuthorized: Boolean(getState().user.data),
});

const fromResults = (preferences: HotelSearchPreferences): HotelSearchPreferences => ({
  ...preferences,
  vtSubSource: TrackingSubsources.HotelSearchResults,
});

export type SearchHotel = (searchPreferences: HotelSearchPreferences) => Promise<void>;

/** Begins a search and shows its first page; the first hotels may show while it still runs. */
export const searchHotel: SearchHotel = withDependencies(
  atomicAction(function searchHotel(
    store: State<typeof hotelStore>,
    user: Pick<typeof userStore, 'getState'>,
    getSortConfiguration: GetDefaultHotelSortConfiguration,
    search: HotelSearchResultsAndFiltersRepository,
    tracking: Tracking,
    uuidGenerator: Pick<UUIDGenerator, 'generate'>,
    setPartialProducts: SetPartialHotelProducts,
    searchPreferences: HotelSearchPreferences,
  ) {
    return startSearch(
      describeList(store, search, tracking),
      searchPreferences,
      getFirstOptions(user, getSortConfiguration),
      uuidGenerator.generate(),
      setPartialProducts,
    );
  }),
  ServiceKeys.HotelStore,
  ServiceKeys.UserStore,
  ServiceKeys.GetDefaultHDPSortConfiguration,
  ServiceKeys.HotelSearchResultsAndFiltersRepository,
  ServiceKeys.HotelTrackingHelper,
  ServiceKeys.UUIDGenerator,
  ServiceKeys.SetPartialHotelProducts,
);

/** Begins a search on the map, which then frames what was found. */
export const searchHotelMap: SearchHotel = withDependencies(
  atomicAction(function searchHotelMap(
    store: State<typeof hotelMapStore>,
    user: Pick<typeof userStore, 'getState'>,
    getSortConfiguration: GetDefaultHotelSortConfiguration,
    search: HotelSearchResultsAndFiltersRepository,
    tracking: Tracking,
    uuidGenerator: Pick<UUIDGenerator, 'generate'>,
    searchPreferences: HotelSearchPreferences,
  ) {
    return startSearch(
      describeMap(store, search, tracking),
      searchPreferences,
      getFirstOptions(user, getSortConfiguration),
      uuidGenerator.generate(),
    );
  }),
  ServiceKeys.HotelMapStore,
  ServiceKeys.UserStore,
  ServiceKeys.GetDefaultHDPSortConfiguration,
  ServiceKeys.HotelSearchResultsAndFiltersRepository,
  ServiceKeys.HotelTrackingHelper,
  ServiceKeys.UUIDGenerator,
);

export type UpdateHotelSearch = (
  searchPreferences: HotelSearchPreferences,
  changes: Partial<HotelSearchOptions>,
) => Promise<void>;

/** Sorts, filters or pages the results. An offset above 0 adds the next page. */
export const updateHotelSearch: UpdateHotelSearch = withDependencies(
  atomicAction(function updateHotelSearch(
    store: State<typeof hotelStore>,
    search: HotelSearchResultsAndFiltersRepository,
    tracking: Tracking,
    cleanUp: CleanOngoingRequests,
    searchPreferences: HotelSearchPreferences,
    changes: Partial<HotelSearchOptions>,
  ) {
    cleanUp();
    return updateSearch(describeList(store, search, tracking), fromResults(searchPreferences), changes);
  }),
  ServiceKeys.HotelStore,
  ServiceKeys.HotelSearchResultsAndFiltersRepository,
  ServiceKeys.HotelTrackingHelper,
  ServiceKeys.CleanOngoingHotelRequests,
);

export type UpdateHotelMapSearch = (changes: Partial<HotelSearchOptions>) => Promise<void>;

/** Searches the map's window, or with other filters. */
export const updateHotelMapSearch: UpdateHotelMapSearch = withDependencies(
  atomicAction(async function updateHotelMapSearch(
    store: State<typeof hotelMapStore>,
    search: HotelSearchResultsAndFiltersRepository,
    tracking: Tracking,
    cleanUp: CleanOngoingRequests,
    changes: Partial<HotelSearchOptions>,
  ) {
    const { searchPreferences } = store.getState();
    if (!searchPreferences) {
      throw new Error('The map has no search');
    }
    cleanUp();
    await updateSearch(describeMap(store, search, tracking), fromResults(searchPreferences), changes);
  }),
  ServiceKeys.HotelMapStore,
  ServiceKeys.HotelSearchResultsAndFiltersRepository,
  ServiceKeys.HotelTrackingHelper,
  ServiceKeys.CleanOngoingHotelMapRequests,
);

export type UpdateHotelFiltersSearch = (
  searchPreferences: HotelSearchPreferences,
  changes: Partial<HotelSearchOptions>,
  appSearchId?: string,
) => Promise<void>;

/** Counts what a choice of filters would leave. The id is that of the search that the filters belong to. */
export const updateHotelFiltersSearch: UpdateHotelFiltersSearch = withDependencies(
  atomicAction(function updateHotelFiltersSearch(
    store: State<typeof hotelFiltersStore>,
    search: HotelSearchResultsAndFiltersRepository,
    cleanUp: CleanOngoingRequests,
    searchPreferences: HotelSearchPreferences,
    changes: Partial<HotelSearchOptions>,
    appSearchId?: string,
  ) {
    cleanUp();
    const count: HotelList = {
      store,
      search,
      requestIds: HotelSearchAndFiltersRequestIdTypeMap[Searches.Filters],
      getHotel,
      view: 'count',
    };
    return updateSearch(count, fromResults(searchPreferences), changes, appSearchId);
  }),
  ServiceKeys.HotelFiltersStore,
  ServiceKeys.HotelSearchResultsAndFiltersRepository,
  ServiceKeys.CleanOngoingHotelFiltersRequest,
);
