import { FirebaseRemoteConfigKeys } from '../../core/config/firebaseRemoteConfigKeys';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { defaultHotelSearchOptions, HotelSortValue } from '../../core/stores/searchDefaults';
import { HotelFunnelNavigationHelper } from '../../navigation/helpers/hotelFunnelNavigationHelper';
import type { HotelProduct } from '../hotels/hotelProduct';
import { openSearchStore } from '../hotels/openSearchStore';
import { cleanOngoingOpenHotelRequests } from '../hotels/search/actions/cleanOngoingHotelRequests';
import {
  setHotelSearchPreferences,
  setInitialHotelFiltersState,
} from '../hotels/search/actions/hotelStateSetters';
import type { AdaptHotelOpenSearchImages } from '../hotels/search/adapters/adaptImages';
import type {
  HotelSearchKind,
  HotelSearchResultsAndFiltersRepository,
} from '../hotels/search/hotelLiveSearch';
import {
  HotelSearchAndFiltersRequestIdType,
  HotelSearchAndFiltersRequestIdTypeMap,
} from '../hotels/search/hotelRequestIds';
import type { ResultList, ResultsTracking } from '../hotels/search/liveSearch/resultList';
import {
  type GetDefaultHotelSortConfiguration,
  getSortConfiguration,
} from '../hotels/search/query/getDefaultSortConfiguration';
import { setOpenHotelSearchPreferences } from '../hotels/setOpenHotelSearchPreferences';
import { buildSearchPreferences } from '../search/model/buildSearchPreferences';
import { getSanitizedHotelSearchPreferences } from '../search/model/getSanitizedHotelSearchPreferences';
import type { HotelSearchPreferences } from '../search/model/searchRecords';
import { SearchProductType } from '../search/model/searchVocabulary';
import { showHotelResults } from '../search/results/showNativeResults';
import type { OpenSearch } from './openSearch';

export const getDefaultOpenHotelSortConfiguration: GetDefaultHotelSortConfiguration = (destinationType) =>
  getSortConfiguration(
    Object.values(HotelSortValue),
    FirebaseRemoteConfigKeys.DefaultHotelOpenSearchSortValue,
    FirebaseRemoteConfigKeys.HotelOpenSearchSortValues,
    destinationType,
  );

/** Hotels for a theme or a country. */
export const hotelOpenSearch: OpenSearch<HotelSearchKind> = {
  productType: SearchProductType.hotel,
  useStore: openSearchStore,
  isSearch: (preferences): preferences is HotelSearchPreferences =>
    preferences?.datesSelectionType !== undefined,
  describeList: withDependencies(
    (
      search: HotelSearchResultsAndFiltersRepository,
      tracking: ResultsTracking<HotelProduct>,
      complete: AdaptHotelOpenSearchImages,
    ): ResultList<HotelSearchKind> => ({
      store: openSearchStore,
      search,
      tracking,
      complete,
      requestIds: HotelSearchAndFiltersRequestIdTypeMap[HotelSearchAndFiltersRequestIdType.Open],
      getHotel: (product) => product,
      view: 'list',
    }),
    ServiceKeys.HotelSearchResultsAndFiltersRepository,
    ServiceKeys.HotelTrackingHelper,
    ServiceKeys.AdaptHotelOpenSearchImages,
  ),
  cleanOngoingRequests: cleanOngoingOpenHotelRequests,
  defaultOptions: defaultHotelSearchOptions,
  getSortConfiguration: getDefaultOpenHotelSortConfiguration,

  buildPreferences: (searchMask) => buildSearchPreferences(SearchProductType.hotel, searchMask),
  sanitizePreferences: (preferences) => getSanitizedHotelSearchPreferences(preferences),
  setPreferences: setOpenHotelSearchPreferences,

  regularResultsRoute: HotelFunnelNavigationHelper.HOTEL_RESULTS_SCREEN_NAVIGATION_NAME,
  setRegularPreferences: setHotelSearchPreferences,
  replaceWithRegularResults: HotelFunnelNavigationHelper.replaceHotelResultsScreen,
  showRegularResults: showHotelResults,

  showFilters({ productsResource, searchOptions, availableFilters }) {
    setInitialHotelFiltersState(productsResource, searchOptions, availableFilters);
    HotelFunnelNavigationHelper.navigateToOpenHotelFiltersScreen();
  },
  testIDs: { list: 'Hotel', footer: 'HotelOpenSearch' },
};
