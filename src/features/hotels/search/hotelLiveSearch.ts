import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { HotelSearchOptions } from '../../../core/stores/searchDefaults';
import type { HotelSearchPreferences } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';
import type { HotelProduct, PartialHotelProduct } from '../hotelProduct';
import type {
  SearchFiltersRepository,
  SearchResultsAndFiltersRepository,
  SearchResultsRepository,
} from './liveSearch/liveSearchKind';
import {
  createSearchFiltersRepository,
  createSearchResultsAndFiltersRepository,
  createSearchResultsRepository,
} from './liveSearch/liveSearchRepositories';
import {
  createGetSearchProgressStatusQuery,
  createSearchProgressStatusService,
  createSearchService,
  type SearchProgressStatus,
  type SearchService,
} from './liveSearch/liveSearchServices';
import { HostroveSearchAPIType } from './liveSearch/liveSearchVocabulary';
import type { GetHotelSearchQueryParameters } from './query/getHotelSearchQueryParameters';

export type HotelSearchKind = {
  preferences: HotelSearchPreferences;
  options: HotelSearchOptions;
  product: HotelProduct;
  partialProduct: PartialHotelProduct;
};

type HotelSearchService = SearchService<HotelSearchPreferences, HotelSearchOptions>;
type HotelSearchProgressStatus = SearchProgressStatus<HotelSearchPreferences, HotelSearchOptions>;
export type HotelSearchResultsAndFiltersRepository = SearchResultsAndFiltersRepository<HotelSearchKind>;

export const getHotelSearchProgressStatusQueryParameters: GetHotelSearchQueryParameters = withDependencies(
  createGetSearchProgressStatusQuery<HotelSearchPreferences, HotelSearchOptions>('HO'),
  ServiceKeys.GetHotelSearchQueryParameters,
);

const requestKeys = [
  ServiceKeys.GetHotelSearchPathParameters,
  ServiceKeys.GetHotelSearchQueryParameters,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.NetworkingClientOptionsFactory,
] as const;

export const hotelSearchResultsService: HotelSearchService = withDependencies(
  createSearchService<HotelSearchPreferences, HotelSearchOptions>(HostroveSearchAPIType.Search),
  ...requestKeys,
);

export const hotelSearchFiltersService: HotelSearchService = withDependencies(
  createSearchService<HotelSearchPreferences, HotelSearchOptions>(HostroveSearchAPIType.Filters),
  ...requestKeys,
);

export const hotelSearchProgressStatusService: HotelSearchProgressStatus = withDependencies(
  createSearchProgressStatusService<HotelSearchPreferences, HotelSearchOptions>(),
  ServiceKeys.GetHotelSearchProgressStatusQueryParameters,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.NetworkingClientOptionsFactory,
);

export const hotelSearchProgressStatusRepository: HotelSearchProgressStatus = withDependencies(
  (awaitProgress: HotelSearchProgressStatus, ...search: Parameters<HotelSearchProgressStatus>) =>
    awaitProgress(...search),
  ServiceKeys.HotelSearchProgressStatusService,
);

export const hotelSearchFiltersRepository: SearchFiltersRepository<HotelSearchKind> = withDependencies(
  createSearchFiltersRepository<HotelSearchKind>(),
  ServiceKeys.HotelSearchFiltersService,
  ServiceKeys.AdaptHotelFilters,
);

export const hotelSearchResultsRepository: SearchResultsRepository<HotelSearchKind> = withDependencies(
  createSearchResultsRepository<HotelSearchKind>({
    partialResultsFlag: FeatureFlagKey.HotelPartialResults,
    arePointsPricedPerNight: true,
  }),
  ServiceKeys.HotelSearchResultsService,
  ServiceKeys.AdaptHotelProducts,
  ServiceKeys.AdaptPartialHotelProducts,
  ServiceKeys.AdaptHotelPoints,
  ServiceKeys.AdaptProductMetadata,
  ServiceKeys.AdaptTrackingResponseData,
  ServiceKeys.SearchTrackingHelper,
  ServiceKeys.IsFeatureFlagEnabled,
);

/** One whole search of hotels. */
export const hotelSearchResultsAndFiltersRepository: HotelSearchResultsAndFiltersRepository =
  withDependencies(
    createSearchResultsAndFiltersRepository<HotelSearchKind>(SearchProductType.hotel),
    ServiceKeys.HotelSearchResultsRepository,
    ServiceKeys.HotelSearchFiltersRepository,
    ServiceKeys.HotelSearchProgressStatusRepository,
    ServiceKeys.GetSanitizedHotelSearchPreferences,
    ServiceKeys.SearchTrackingHelper,
  );
