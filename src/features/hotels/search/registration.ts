import { type Bound, diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import {
  onRegularHotelSetSearchPreferences,
  showHotelOpenResultsFromRegularHotelResults,
} from './actions/changeHotelSearch';
import {
  cleanOngoingHotelFiltersRequest,
  cleanOngoingHotelMapRequests,
  cleanOngoingHotelRequests,
  cleanOngoingOpenHotelRequests,
} from './actions/cleanOngoingHotelRequests';
import { getHotelCardBasePriceTexts } from './actions/getHotelCardBasePriceTexts';
import { searchHotelMap } from './actions/hotelSearchActions';
import {
  setHotelMapInitialState,
  setHotelMapSearchPreferences,
  setHotelSearchPreferences,
  setInitialHotelFiltersState,
  setPartialHotelProducts,
} from './actions/hotelStateSetters';
import { showHotelDetail } from './actions/showHotelDetail';
import { adaptHotelFilters } from './adapters/adaptHotelFilters';
import { type AdaptHotelPoints, adaptHotelPoints } from './adapters/adaptHotelPoints';
import { adaptHotelProducts } from './adapters/adaptHotelProducts';
import { adaptHotelOpenSearchImages } from './adapters/adaptImages';
import {
  adaptPartialHotelProduct,
  adaptPartialHotelProducts,
  getCVProducts,
} from './adapters/adaptPartialHotelProducts';
import { adaptProductMetadata, adaptTrackingResponseData } from './adapters/adaptReplyCounters';
import { getPromotionTypes } from './adapters/getPromotionTypes';
import { areThereHotelSelectedFilters } from './adapters/hasFilterValidValue';
import { getProductsCenterCoordinates, getProductsMapBounds } from './adapters/productGeometry';
import {
  getHotelSearchProgressStatusQueryParameters,
  hotelSearchFiltersRepository,
  hotelSearchFiltersService,
  hotelSearchProgressStatusRepository,
  hotelSearchProgressStatusService,
  hotelSearchResultsAndFiltersRepository,
  hotelSearchResultsRepository,
  hotelSearchResultsService,
} from './hotelLiveSearch';
import { hotelMapStore } from './hotelMapStore';
import { getDefaultHotelSortConfiguration } from './query/getDefaultSortConfiguration';
import { getHotelMarketOptions } from './query/getHotelMarketOptions';
import {
  type GetHotelSearchQueryParameters,
  getHotelSearchQueryParameters,
} from './query/getHotelSearchQueryParameters';
import { getHotelSearchPathParameters } from './query/getSearchPathParameters';
import { hotelTrackingHelper } from './tracking/hotelTrackingHelper';

const services = {
  [ServiceKeys.GetHotelMarketOptions]: () => getHotelMarketOptions,
  [ServiceKeys.GetDefaultHDPSortConfiguration]: () => getDefaultHotelSortConfiguration,
  [ServiceKeys.GetHotelSearchQueryParameters]: (): GetHotelSearchQueryParameters =>
    getHotelSearchQueryParameters,
  [ServiceKeys.GetHotelSearchProgressStatusQueryParameters]: () =>
    getHotelSearchProgressStatusQueryParameters,
  [ServiceKeys.GetHotelSearchPathParameters]: () => getHotelSearchPathParameters,
  [ServiceKeys.HotelSearchResultsService]: () => hotelSearchResultsService,
  [ServiceKeys.HotelSearchFiltersService]: () => hotelSearchFiltersService,
  [ServiceKeys.HotelSearchProgressStatusService]: () => hotelSearchProgressStatusService,
  [ServiceKeys.HotelSearchProgressStatusRepository]: () => hotelSearchProgressStatusRepository,
  [ServiceKeys.HotelSearchResultsRepository]: () => hotelSearchResultsRepository,
  [ServiceKeys.HotelSearchFiltersRepository]: () => hotelSearchFiltersRepository,
  [ServiceKeys.HotelSearchResultsAndFiltersRepository]: () => hotelSearchResultsAndFiltersRepository,
  [ServiceKeys.AdaptHotelProducts]: () => adaptHotelProducts,
  [ServiceKeys.AdaptHotelPoints]: (): AdaptHotelPoints => adaptHotelPoints,
  [ServiceKeys.AdaptHotelFilters]: () => adaptHotelFilters,
  [ServiceKeys.AdaptProductMetadata]: () => adaptProductMetadata,
  [ServiceKeys.AdaptTrackingResponseData]: () => adaptTrackingResponseData,
  [ServiceKeys.AdaptHotelOpenSearchImages]: () => adaptHotelOpenSearchImages,
  [ServiceKeys.AdaptPartialHotelProduct]: () => adaptPartialHotelProduct,
  [ServiceKeys.AdaptPartialHotelProducts]: () => adaptPartialHotelProducts,
  [ServiceKeys.GetCVProducts]: () => getCVProducts,
  [ServiceKeys.GetPromotionTypes]: () => getPromotionTypes,
  [ServiceKeys.GetProductsCenterCoordinates]: () => getProductsCenterCoordinates,
  [ServiceKeys.GetProductsMapBounds]: () => getProductsMapBounds,
  [ServiceKeys.AreThereHotelSelectedFilters]: () => areThereHotelSelectedFilters,
  [ServiceKeys.HotelMapStore]: () => hotelMapStore,
  [ServiceKeys.HotelTrackingHelper]: () => hotelTrackingHelper,
  [ServiceKeys.SearchHotelMap]: () => searchHotelMap,
  [ServiceKeys.CleanOngoingHotelRequests]: () => cleanOngoingHotelRequests,
  [ServiceKeys.CleanOngoingHotelFiltersRequest]: () => cleanOngoingHotelFiltersRequest,
  [ServiceKeys.CleanOngoingHotelMapRequests]: () => cleanOngoingHotelMapRequests,
  [ServiceKeys.CleanOngoingOpenHotelRequests]: () => cleanOngoingOpenHotelRequests,
  [ServiceKeys.SetHotelSearchPreferences]: () => setHotelSearchPreferences,
  [ServiceKeys.SetHotelMapSearchPreferences]: () => setHotelMapSearchPreferences,
  [ServiceKeys.SetHotelMapInitialState]: () => setHotelMapInitialState,
  [ServiceKeys.SetInitialHotelFiltersState]: () => setInitialHotelFiltersState,
  [ServiceKeys.SetPartialHotelProducts]: () => setPartialHotelProducts,
  [ServiceKeys.OnRegularHotelSetSearchPreferences]: () => onRegularHotelSetSearchPreferences,
  [ServiceKeys.ShowHotelOpenResultsFromRegularHotelResults]: () =>
    showHotelOpenResultsFromRegularHotelResults,
  [ServiceKeys.GetHotelCardBasePriceTexts]: () => getHotelCardBasePriceTexts,
  [ServiceKeys.ShowHotelDetail]: () => showHotelDetail,
};

declare module '../../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
