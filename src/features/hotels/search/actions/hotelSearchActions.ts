import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { defaultHotelSearchOptions, type HotelSearchOptions } from '../../../../core/stores/searchDefaults';
import { TrackingSubsources } from '../../../../core/stores/trackingSubsources';
import type { HotelSearchPreferences } from '../../../search/model/searchRecords';
import type { HotelSearchKind } from '../hotelLiveSearch';
import {
  HotelSearchAndFiltersRequestIdTypeMap as RequestIds,
  HotelSearchAndFiltersRequestIdType as Searches,
} from '../hotelRequestIds';
import { createSearches } from '../liveSearch/createSearches';

const hotels = createSearches<HotelSearchKind>({
  getHotel: (product) => product,
  requestIds: {
    list: RequestIds[Searches.Regular],
    map: RequestIds[Searches.Map],
    count: RequestIds[Searches.Filters],
  },
  defaultOptions: defaultHotelSearchOptions,
  resultsSubSource: TrackingSubsources.HotelSearchResults,
});

export type SearchHotel = (searchPreferences: HotelSearchPreferences) => Promise<void>;

export const searchHotel: SearchHotel = withDependencies(
  atomicAction(function searchHotel(...input: Parameters<typeof hotels.searchList>) {
    return hotels.searchList(...input);
  }),
  ServiceKeys.HotelTrackingHelper,
  ServiceKeys.HotelStore,
  ServiceKeys.UserStore,
  ServiceKeys.GetDefaultHDPSortConfiguration,
  ServiceKeys.HotelSearchResultsAndFiltersRepository,
  ServiceKeys.UUIDGenerator,
  ServiceKeys.SetPartialHotelProducts,
);

export const searchHotelMap: SearchHotel = withDependencies(
  atomicAction(function searchHotelMap(...input: Parameters<typeof hotels.searchMap>) {
    return hotels.searchMap(...input);
  }),
  ServiceKeys.HotelTrackingHelper,
  ServiceKeys.HotelMapStore,
  ServiceKeys.UserStore,
  ServiceKeys.GetDefaultHDPSortConfiguration,
  ServiceKeys.HotelSearchResultsAndFiltersRepository,
  ServiceKeys.UUIDGenerator,
);

type UpdateHotelSearch = (
  searchPreferences: HotelSearchPreferences,
  changes: Partial<HotelSearchOptions>,
) => Promise<void>;

export const updateHotelSearch: UpdateHotelSearch = withDependencies(
  atomicAction(function updateHotelSearch(...input: Parameters<typeof hotels.updateList>) {
    return hotels.updateList(...input);
  }),
  ServiceKeys.HotelTrackingHelper,
  ServiceKeys.HotelStore,
  ServiceKeys.HotelSearchResultsAndFiltersRepository,
  ServiceKeys.CleanOngoingHotelRequests,
);

type UpdateHotelMapSearch = (changes: Partial<HotelSearchOptions>) => Promise<void>;

export const updateHotelMapSearch: UpdateHotelMapSearch = withDependencies(
  atomicAction(function updateHotelMapSearch(...input: Parameters<typeof hotels.updateMap>) {
    return hotels.updateMap(...input);
  }),
  ServiceKeys.HotelTrackingHelper,
  ServiceKeys.HotelMapStore,
  ServiceKeys.HotelSearchResultsAndFiltersRepository,
  ServiceKeys.CleanOngoingHotelMapRequests,
);

type UpdateHotelFiltersSearch = (
  searchPreferences: HotelSearchPreferences,
  changes: Partial<HotelSearchOptions>,
  appSearchId?: string,
) => Promise<void>;

export const updateHotelFiltersSearch: UpdateHotelFiltersSearch = withDependencies(
  atomicAction(function updateHotelFiltersSearch(...input: Parameters<typeof hotels.updateCount>) {
    return hotels.updateCount(...input);
  }),
  ServiceKeys.HotelFiltersStore,
  ServiceKeys.HotelSearchResultsAndFiltersRepository,
  ServiceKeys.CleanOngoingHotelFiltersRequest,
);
