import { FirebaseRemoteConfigKeys } from '../../core/config/firebaseRemoteConfigKeys';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { dpOpenSearchStore } from '../../core/stores/dpOpenSearchStore';
import { defaultDpSearchOptions } from '../../core/stores/searchDefaults';
import { DpFunnelNavigationHelper } from '../../navigation/helpers/dpFunnelNavigationHelper';
import type { ResultList, ResultsTracking } from '../hotels/search/liveSearch/resultList';
import {
  type GetDefaultDpSortConfiguration,
  getDefaultDpSortConfiguration,
} from '../hotels/search/query/getDefaultSortConfiguration';
import type { DpProduct } from '../packages/dpProduct';
import { isDpSearch } from '../packages/isDpSearch';
import { cleanOngoingOpenDpRequests } from '../packages/search/cleanOngoingDpRequests';
import { getHotel } from '../packages/search/dpProductRules';
import {
  DpSearchAndFiltersRequestIdType,
  DpSearchAndFiltersRequestIdTypeMap,
} from '../packages/search/dpRequestIds';
import { setDpSearchPreferences, setInitialDpFiltersState } from '../packages/search/dpStateSetters';
import type { DpSearchKind, DpSearchResultsAndFiltersRepository } from '../packages/search/packageLiveSearch';
import { buildSearchPreferences } from '../search/model/buildSearchPreferences';
import { getSanitizedDpSearchPreferences } from '../search/model/getSanitizedDpSearchPreferences';
import { SearchProductType } from '../search/model/searchVocabulary';
import { setOpenDpSearchPreferences } from '../search/results/setOpenDpSearchPreferences';
import { showDpResults } from '../search/results/showNativeResults';
import type { OpenSearch } from './openSearch';

export const getDefaultOpenDpSortConfiguration: GetDefaultDpSortConfiguration = (destinationType) =>
  getDefaultDpSortConfiguration(
    destinationType,
    FirebaseRemoteConfigKeys.DefaultDpOpenSearchSortValue,
    FirebaseRemoteConfigKeys.DpOpenSearchSortValues,
  );

/** Packages for a theme or a country. */
export const dpOpenSearch: OpenSearch<DpSearchKind> = {
  productType: SearchProductType.dp,
  useStore: dpOpenSearchStore,
  isSearch: isDpSearch,
  describeList: withDependencies(
    (
      search: DpSearchResultsAndFiltersRepository,
      tracking: ResultsTracking<DpProduct>,
      complete: (products: DpProduct[]) => Promise<DpProduct[]>,
    ): ResultList<DpSearchKind> => ({
      store: dpOpenSearchStore,
      search,
      tracking,
      complete,
      requestIds: DpSearchAndFiltersRequestIdTypeMap[DpSearchAndFiltersRequestIdType.Open],
      getHotel,
      view: 'list',
    }),
    ServiceKeys.DpSearchResultsAndFiltersRepository,
    ServiceKeys.DpTrackingHelper,
    ServiceKeys.AdaptDpOpenSearchImages,
  ),
  cleanOngoingRequests: cleanOngoingOpenDpRequests,
  defaultOptions: defaultDpSearchOptions,
  getSortConfiguration: getDefaultOpenDpSortConfiguration,

  buildPreferences: (searchMask) => buildSearchPreferences(SearchProductType.dp, searchMask),
  sanitizePreferences: getSanitizedDpSearchPreferences,
  setPreferences: setOpenDpSearchPreferences,

  regularResultsRoute: DpFunnelNavigationHelper.DP_RESULTS_SCREEN_NAVIGATION_NAME,
  setRegularPreferences: setDpSearchPreferences,
  replaceWithRegularResults: DpFunnelNavigationHelper.replaceDpResultsScreen,
  showRegularResults: showDpResults,

  showFilters({ productsResource, searchOptions, availableFilters }) {
    setInitialDpFiltersState(productsResource, searchOptions, availableFilters);
    DpFunnelNavigationHelper.navigateToOpenDpFiltersScreen();
  },
  testIDs: { list: 'DpHotel', footer: 'DpOpenSearch' },
};
