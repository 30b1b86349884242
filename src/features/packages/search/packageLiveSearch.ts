import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { DpSearchOptions } from '../../../core/stores/searchDefaults';
import type {
  SearchFiltersRepository,
  SearchResultsAndFiltersRepository,
  SearchResultsRepository,
} from '../../hotels/search/liveSearch/liveSearchKind';
import {
  createSearchFiltersRepository,
  createSearchResultsAndFiltersRepository,
  createSearchResultsRepository,
} from '../../hotels/search/liveSearch/liveSearchRepositories';
import {
  createGetSearchProgressStatusQuery,
  createSearchProgressStatusService,
  createSearchService,
  type SearchProgressStatus,
  type SearchService,
} from '../../hotels/search/liveSearch/liveSearchServices';
import { HostroveSearchAPIType } from '../../hotels/search/liveSearch/liveSearchVocabulary';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';
import type { DpProduct, PartialDpProduct } from '../dpProduct';
import type { GetDpSearchQueryParameters } from './getDpSearchQueryParameters';

export type DpSearchKind = {
  preferences: DpSearchPreferences;
  options: DpSearchOptions;
  product: DpProduct;
  partialProduct: PartialDpProduct;
};

type DpSearchService = SearchService<DpSearchPreferences, DpSearchOptions>;
type DpSearchProgressStatus = SearchProgressStatus<DpSearchPreferences, DpSearchOptions>;
export type DpSearchResultsAndFiltersRepository = SearchResultsAndFiltersRepository<DpSearchKind>;

// A package search in its open form: what it works with comes first.

const _getDpSearchProgressStatusQueryParameters = createGetSearchProgressStatusQuery<
  DpSearchPreferences,
  DpSearchOptions
>('DP');
const _dpSearchResultsService = createSearchService<DpSearchPreferences, DpSearchOptions>(
  HostroveSearchAPIType.Search,
);
const _dpSearchFiltersService = createSearchService<DpSearchPreferences, DpSearchOptions>(
  HostroveSearchAPIType.Filters,
);
const _dpSearchProgressStatusService = createSearchProgressStatusService<
  DpSearchPreferences,
  DpSearchOptions
>();
const _dpSearchProgressStatusRepository = (
  awaitProgress: DpSearchProgressStatus,
  ...search: Parameters<DpSearchProgressStatus>
) => awaitProgress(...search);
const _dpSearchFiltersRepository = createSearchFiltersRepository<DpSearchKind>();
const _dpSearchResultsRepository = createSearchResultsRepository<DpSearchKind>({
  partialResultsFlag: FeatureFlagKey.DpPartialResults,
  arePointsPricedPerNight: false,
});
const _dpSearchResultsAndFiltersRepository = createSearchResultsAndFiltersRepository<DpSearchKind>(
  SearchProductType.dp,
);

/** The keys under which a feature has its package search. They differ in how the search is put to the back end. */
type PackageSearchKeys = {
  getQuery:
    | typeof ServiceKeys.GetDpSearchQueryParameters
    | typeof ServiceKeys.GetFlashSalesSearchQueryParameters
    | typeof ServiceKeys.GetDailyDealsSearchQueryParameters;
  getProgressStatusQuery:
    | typeof ServiceKeys.GetDpSearchProgressStatusQueryParameters
    | typeof ServiceKeys.GetFlashSalesSearchProgressStatusQueryParameters
    | typeof ServiceKeys.GetDailyDealsSearchProgressStatusQueryParameters;
  resultsService:
    | typeof ServiceKeys.DpSearchResultsService
    | typeof ServiceKeys.FlashSalesSearchResultsService
    | typeof ServiceKeys.DailyDealsSearchResultsService;
  filtersService:
    | typeof ServiceKeys.DpSearchFiltersService
    | typeof ServiceKeys.FlashSalesSearchFiltersService
    | typeof ServiceKeys.DailyDealsSearchFiltersService;
  progressStatusService:
    | typeof ServiceKeys.DpSearchProgressStatusService
    | typeof ServiceKeys.FlashSalesSearchProgressStatusService
    | typeof ServiceKeys.DailyDealsSearchProgressStatusService;
  resultsRepository:
    | typeof ServiceKeys.DpSearchResultsRepository
    | typeof ServiceKeys.FlashSalesSearchResultsRepository
    | typeof ServiceKeys.DailyDealsResultsRepository;
  filtersRepository:
    | typeof ServiceKeys.DpSearchFiltersRepository
    | typeof ServiceKeys.FlashSalesSearchFiltersRepository
    | typeof ServiceKeys.DailyDealsSearchFiltersRepository;
  progressStatusRepository:
    | typeof ServiceKeys.DpSearchProgressStatusRepository
    | typeof ServiceKeys.FlashSalesSearchProgressStatusRepository
    | typeof ServiceKeys.DailyDealsSearchProgressStatusRepository;
};

type PackageSearch = {
  getProgressStatusQuery: GetDpSearchQueryParameters;
  resultsService: DpSearchService;
  filtersService: DpSearchService;
  progressStatusService: DpSearchProgressStatus;
  resultsRepository: SearchResultsRepository<DpSearchKind>;
  filtersRepository: SearchFiltersRepository<DpSearchKind>;
  progressStatusRepository: DpSearchProgressStatus;
  /** One whole search of packages. */
  resultsAndFiltersRepository: DpSearchResultsAndFiltersRepository;
};

function bindPackageSearch(keys: PackageSearchKeys): PackageSearch {
  const requestKeys = [
    ServiceKeys.GetDpSearchPathParameters,
    keys.getQuery,
    ServiceKeys.NetworkingClientWithCache,
    ServiceKeys.NetworkingClientOptionsFactory,
  ] as const;
  return {
    getProgressStatusQuery: withDependencies(_getDpSearchProgressStatusQueryParameters, keys.getQuery),
    resultsService: withDependencies(_dpSearchResultsService, ...requestKeys),
    filtersService: withDependencies(_dpSearchFiltersService, ...requestKeys),
    progressStatusService: withDependencies(
      _dpSearchProgressStatusService,
      keys.getProgressStatusQuery,
      ServiceKeys.NetworkingClientWithCache,
      ServiceKeys.NetworkingClientOptionsFactory,
    ),
    progressStatusRepository: withDependencies(_dpSearchProgressStatusRepository, keys.progressStatusService),
    filtersRepository: withDependencies(
      _dpSearchFiltersRepository,
      keys.filtersService,
      ServiceKeys.AdaptDpFilters,
    ),
    resultsRepository: withDependencies(
      _dpSearchResultsRepository,
      keys.resultsService,
      ServiceKeys.AdaptDpProducts,
      ServiceKeys.AdaptPartialDpProducts,
      ServiceKeys.AdaptHotelPoints,
      ServiceKeys.AdaptProductMetadata,
      ServiceKeys.AdaptTrackingResponseData,
      ServiceKeys.SearchTrackingHelper,
      ServiceKeys.IsFeatureFlagEnabled,
    ),
    resultsAndFiltersRepository: withDependencies(
      _dpSearchResultsAndFiltersRepository,
      keys.resultsRepository,
      keys.filtersRepository,
      keys.progressStatusRepository,
      ServiceKeys.GetSanitizedDpSearchPreferences,
      ServiceKeys.SearchTrackingHelper,
    ),
  };
}

export const dpSearch = bindPackageSearch({
  getQuery: ServiceKeys.GetDpSearchQueryParameters,
  getProgressStatusQuery: ServiceKeys.GetDpSearchProgressStatusQueryParameters,
  resultsService: ServiceKeys.DpSearchResultsService,
  filtersService: ServiceKeys.DpSearchFiltersService,
  progressStatusService: ServiceKeys.DpSearchProgressStatusService,
  resultsRepository: ServiceKeys.DpSearchResultsRepository,
  filtersRepository: ServiceKeys.DpSearchFiltersRepository,
  progressStatusRepository: ServiceKeys.DpSearchProgressStatusRepository,
});

export const flashSalesSearch = bindPackageSearch({
  getQuery: ServiceKeys.GetFlashSalesSearchQueryParameters,
  getProgressStatusQuery: ServiceKeys.GetFlashSalesSearchProgressStatusQueryParameters,
  resultsService: ServiceKeys.FlashSalesSearchResultsService,
  filtersService: ServiceKeys.FlashSalesSearchFiltersService,
  progressStatusService: ServiceKeys.FlashSalesSearchProgressStatusService,
  resultsRepository: ServiceKeys.FlashSalesSearchResultsRepository,
  filtersRepository: ServiceKeys.FlashSalesSearchFiltersRepository,
  progressStatusRepository: ServiceKeys.FlashSalesSearchProgressStatusRepository,
});

export const dailyDealsSearch = bindPackageSearch({
  getQuery: ServiceKeys.GetDailyDealsSearchQueryParameters,
  getProgressStatusQuery: ServiceKeys.GetDailyDealsSearchProgressStatusQueryParameters,
  resultsService: ServiceKeys.DailyDealsSearchResultsService,
  filtersService: ServiceKeys.DailyDealsSearchFiltersService,
  progressStatusService: ServiceKeys.DailyDealsSearchProgressStatusService,
  resultsRepository: ServiceKeys.DailyDealsResultsRepository,
  filtersRepository: ServiceKeys.DailyDealsSearchFiltersRepository,
  progressStatusRepository: ServiceKeys.DailyDealsSearchProgressStatusRepository,
});

/** The daily deals call their search directly. */
export const dailyDealsSearchResultsAndFiltersRepository = dailyDealsSearch.resultsAndFiltersRepository;
