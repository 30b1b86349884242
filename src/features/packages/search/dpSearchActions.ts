import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { type DpSearchOptions, defaultDpSearchOptions } from '../../../core/stores/searchDefaults';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { createSearches } from '../../hotels/search/liveSearch/createSearches';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { getHotel } from './dpProductRules';
import {
  DpSearchAndFiltersRequestIdTypeMap as RequestIds,
  DpSearchAndFiltersRequestIdType as Searches,
} from './dpRequestIds';
import type { DpTrackingHelper } from './dpTrackingHelper';
import type { DpSearchKind } from './packageLiveSearch';

const packages = createSearches<DpSearchKind>({
  getHotel,
  requestIds: {
    list: RequestIds[Searches.Regular],
    map: RequestIds[Searches.Map],
    count: RequestIds[Searches.Filters],
  },
  defaultOptions: defaultDpSearchOptions,
  resultsSubSource: TrackingSubsources.DPSearchResults,
});

export const getFirstDpOptions = packages.getFirstOptions;

type Tracking = Pick<DpTrackingHelper, 'logResultsShown' | 'logDefaultFlightShown' | 'logPageShown'>;

/** A first answer also tells which flight was chosen for it. */
const withDefaultFlight = (tracking: Tracking): Pick<Tracking, 'logResultsShown' | 'logPageShown'> => ({
  logPageShown: (failure) => tracking.logPageShown(failure),
  logResultsShown: (products, appSearchId, searchedHotelId) => {
    tracking.logResultsShown(products, appSearchId, searchedHotelId);
    tracking.logDefaultFlightShown(products, appSearchId);
  },
});

export type SearchDp = (searchPreferences: DpSearchPreferences) => Promise<void>;

type AfterTracking<Input> = Input extends [unknown, ...infer Others] ? Others : never;

export const searchDp: SearchDp = withDependencies(
  atomicAction(function searchDp(
    tracking: Tracking,
    ...input: AfterTracking<Parameters<typeof packages.searchList>>
  ) {
    return packages.searchList(withDefaultFlight(tracking), ...input);
  }),
  ServiceKeys.DpTrackingHelper,
  ServiceKeys.DpStore,
  ServiceKeys.UserStore,
  ServiceKeys.GetDefaultDpSortConfiguration,
  ServiceKeys.DpSearchResultsAndFiltersRepository,
  ServiceKeys.UUIDGenerator,
  ServiceKeys.SetPartialDpProducts,
);

export const searchDpMap: SearchDp = withDependencies(
  atomicAction(function searchDpMap(...input: Parameters<typeof packages.searchMap>) {
    return packages.searchMap(...input);
  }),
  ServiceKeys.DpTrackingHelper,
  ServiceKeys.DpMapStore,
  ServiceKeys.UserStore,
  ServiceKeys.GetDefaultDpSortConfiguration,
  ServiceKeys.DpSearchResultsAndFiltersRepository,
  ServiceKeys.UUIDGenerator,
);

type UpdateDpSearch = (
  searchPreferences: DpSearchPreferences,
  changes: Partial<DpSearchOptions>,
) => Promise<void>;

export const updateDpSearch: UpdateDpSearch = withDependencies(
  atomicAction(function updateDpSearch(...input: Parameters<typeof packages.updateList>) {
    return packages.updateList(...input);
  }),
  ServiceKeys.DpTrackingHelper,
  ServiceKeys.DpStore,
  ServiceKeys.DpSearchResultsAndFiltersRepository,
  ServiceKeys.CleanOngoingDpRequests,
);

type UpdateDpMapSearch = (changes: Partial<DpSearchOptions>) => Promise<void>;

export const updateDpMapSearch: UpdateDpMapSearch = withDependencies(
  atomicAction(function updateDpMapSearch(...input: Parameters<typeof packages.updateMap>) {
    return packages.updateMap(...input);
  }),
  ServiceKeys.DpTrackingHelper,
  ServiceKeys.DpMapStore,
  ServiceKeys.DpSearchResultsAndFiltersRepository,
  ServiceKeys.CleanOngoingDpMapRequests,
);

type UpdateDpFiltersSearch = (
  searchPreferences: DpSearchPreferences,
  changes: Partial<DpSearchOptions>,
  appSearchId?: string,
) => Promise<void>;

export const updateDpFiltersSearch: UpdateDpFiltersSearch = withDependencies(
  atomicAction(function updateDpFiltersSearch(...input: Parameters<typeof packages.updateCount>) {
    return packages.updateCount(...input);
  }),
  ServiceKeys.DpFiltersStore,
  ServiceKeys.DpSearchResultsAndFiltersRepository,
  ServiceKeys.CleanOngoingDpFiltersRequest,
);
