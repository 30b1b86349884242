import { type Bound, diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { adaptHotelFilters } from '../../hotels/search/adapters/adaptHotelFilters';
import { areThereHotelSelectedFilters } from '../../hotels/search/adapters/hasFilterValidValue';
import { getDefaultDpSortConfiguration } from '../../hotels/search/query/getDefaultSortConfiguration';
import { getDpSearchPathParameters } from '../../hotels/search/query/getSearchPathParameters';
import { adaptDpProducts, adaptPartialDpProducts } from './adaptDpProducts';
import {
  cleanOngoingDpFiltersRequest,
  cleanOngoingDpMapRequests,
  cleanOngoingDpRequests,
  cleanOngoingFlashSalesRequests,
  cleanOngoingOpenDpRequests,
} from './cleanOngoingDpRequests';
import {
  getDailyDealsSearchQueryParameters,
  getFlashSalesSearchQueryParameters,
} from './dealsQueryParameters';
import {
  adaptDpOpenSearchImages,
  getDpProductsCenterCoordinates,
  getDpProductsMapBounds,
} from './dpProductRules';
import { searchDpMap } from './dpSearchActions';
import {
  setDpMapInitialState,
  setDpSearchPreferences,
  setInitialDpFiltersState,
  setPartialDpProducts,
} from './dpStateSetters';
import { dpTrackingHelper } from './dpTrackingHelper';
import { type GetDpSearchQueryParameters, getDpSearchQueryParameters } from './getDpSearchQueryParameters';
import { dailyDealsSearch, dpSearch, flashSalesSearch } from './packageLiveSearch';
import { showDpOpenResultsFromRegularDpResults } from './showDpOpenResultsFromRegularDpResults';

const packages = {
  [ServiceKeys.GetDpSearchQueryParameters]: (): GetDpSearchQueryParameters => getDpSearchQueryParameters,
  [ServiceKeys.GetDpSearchPathParameters]: () => getDpSearchPathParameters,
  [ServiceKeys.GetDpSearchProgressStatusQueryParameters]: () => dpSearch.getProgressStatusQuery,
  [ServiceKeys.DpSearchResultsService]: () => dpSearch.resultsService,
  [ServiceKeys.DpSearchFiltersService]: () => dpSearch.filtersService,
  [ServiceKeys.DpSearchProgressStatusService]: () => dpSearch.progressStatusService,
  [ServiceKeys.DpSearchProgressStatusRepository]: () => dpSearch.progressStatusRepository,
  [ServiceKeys.DpSearchResultsRepository]: () => dpSearch.resultsRepository,
  [ServiceKeys.DpSearchFiltersRepository]: () => dpSearch.filtersRepository,
  [ServiceKeys.DpSearchResultsAndFiltersRepository]: () => dpSearch.resultsAndFiltersRepository,
  [ServiceKeys.AdaptDpProducts]: () => adaptDpProducts,
  [ServiceKeys.AdaptPartialDpProducts]: () => adaptPartialDpProducts,
  [ServiceKeys.AdaptDpFilters]: () => adaptHotelFilters,
  [ServiceKeys.AdaptDpOpenSearchImages]: () => adaptDpOpenSearchImages,
  [ServiceKeys.AreThereDpFiltersSelected]: () => areThereHotelSelectedFilters,
  [ServiceKeys.GetDefaultDpSortConfiguration]: () => getDefaultDpSortConfiguration,
  [ServiceKeys.GetDpProductsCenterCoordinates]: () => getDpProductsCenterCoordinates,
  [ServiceKeys.GetDpProductsMapBounds]: () => getDpProductsMapBounds,
  [ServiceKeys.DpTrackingHelper]: () => dpTrackingHelper,
  [ServiceKeys.SearchDpMap]: () => searchDpMap,
  [ServiceKeys.CleanOngoingDpRequests]: () => cleanOngoingDpRequests,
  [ServiceKeys.CleanOngoingOpenDpRequests]: () => cleanOngoingOpenDpRequests,
  [ServiceKeys.CleanOngoingDpFiltersRequest]: () => cleanOngoingDpFiltersRequest,
  [ServiceKeys.CleanOngoingDpMapRequests]: () => cleanOngoingDpMapRequests,
  [ServiceKeys.SetDpSearchPreferences]: () => setDpSearchPreferences,
  [ServiceKeys.SetDpMapInitialState]: () => setDpMapInitialState,
  [ServiceKeys.SetInitialDpFiltersState]: () => setInitialDpFiltersState,
  [ServiceKeys.SetPartialDpProducts]: () => setPartialDpProducts,
  [ServiceKeys.ShowDpOpenResultsFromRegularDpResults]: () => showDpOpenResultsFromRegularDpResults,
};

const flashSales = {
  [ServiceKeys.GetFlashSalesSearchQueryParameters]: (): GetDpSearchQueryParameters =>
    getFlashSalesSearchQueryParameters,
  [ServiceKeys.GetFlashSalesSearchProgressStatusQueryParameters]: () =>
    flashSalesSearch.getProgressStatusQuery,
  [ServiceKeys.FlashSalesSearchResultsService]: () => flashSalesSearch.resultsService,
  [ServiceKeys.FlashSalesSearchFiltersService]: () => flashSalesSearch.filtersService,
  [ServiceKeys.FlashSalesSearchProgressStatusService]: () => flashSalesSearch.progressStatusService,
  [ServiceKeys.FlashSalesSearchProgressStatusRepository]: () => flashSalesSearch.progressStatusRepository,
  [ServiceKeys.FlashSalesSearchResultsRepository]: () => flashSalesSearch.resultsRepository,
  [ServiceKeys.FlashSalesSearchFiltersRepository]: () => flashSalesSearch.filtersRepository,
  [ServiceKeys.FlashSalesSearchResultsAndFiltersRepository]: () =>
    flashSalesSearch.resultsAndFiltersRepository,
  [ServiceKeys.CleanOngoingFlashSalesRequests]: () => cleanOngoingFlashSalesRequests,
};

const dailyDeals = {
  [ServiceKeys.GetDailyDealsSearchQueryParameters]: (): GetDpSearchQueryParameters =>
    getDailyDealsSearchQueryParameters,
  [ServiceKeys.GetDailyDealsSearchProgressStatusQueryParameters]: () =>
    dailyDealsSearch.getProgressStatusQuery,
  [ServiceKeys.DailyDealsSearchResultsService]: () => dailyDealsSearch.resultsService,
  [ServiceKeys.DailyDealsSearchFiltersService]: () => dailyDealsSearch.filtersService,
  [ServiceKeys.DailyDealsSearchProgressStatusService]: () => dailyDealsSearch.progressStatusService,
  [ServiceKeys.DailyDealsSearchProgressStatusRepository]: () => dailyDealsSearch.progressStatusRepository,
  [ServiceKeys.DailyDealsResultsRepository]: () => dailyDealsSearch.resultsRepository,
  [ServiceKeys.DailyDealsSearchFiltersRepository]: () => dailyDealsSearch.filtersRepository,
  [ServiceKeys.DailyDealsSearchResultsAndFiltersRepository]: () =>
    dailyDealsSearch.resultsAndFiltersRepository,
};

const services = { ...packages, ...flashSales, ...dailyDeals };

declare module '../../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
