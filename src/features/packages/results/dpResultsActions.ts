import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { UUIDGenerator } from '../../../core/services/tools/uuidGenerator';
import { dpStore } from '../../../core/stores/dpStore';
import type { userStore } from '../../../core/stores/userStore';
import { NavigationHelper } from '../../../navigation/helpers/navigationHelper';
import { getHotelSearchType } from '../../hotels/getHotelSearchType';
import { areThereHotelSelectedFilters } from '../../hotels/search/adapters/hasFilterValidValue';
import { clearError } from '../../hotels/search/liveSearch/clearError';
import { startSearch } from '../../hotels/search/liveSearch/resultList';
import type { GetDefaultDpSortConfiguration } from '../../hotels/search/query/getDefaultSortConfiguration';
import { HotelSearchType } from '../../search/model/hotelSearchType';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { DpFunnelNavigationHelper } from '../dpFunnelNavigationHelper';
import { describeDpList, getFirstDpOptions, type SearchDp } from '../search/dpSearchActions';
import type { SetPartialDpProducts } from '../search/dpStateSetters';
import type { DpTrackingHelper } from '../search/dpTrackingHelper';
import type { DpSearchResultsAndFiltersRepository } from '../search/packageLiveSearch';
import type { SetDpSearchPreferences } from '../setDpMapSearchPreferences';

type Tracking = Pick<DpTrackingHelper, 'logResultsShown' | 'logDefaultFlightShown' | 'logPageShown'>;

/** A first answer also tells which flight was chosen for it. */
const withDefaultFlight = (tracking: Tracking): Pick<Tracking, 'logResultsShown' | 'logPageShown'> => ({
  logPageShown: (failure) => tracking.logPageShown(failure),
  logResultsShown: (products, appSearchId, searchedHotelId) => {
    tracking.logResultsShown(products, appSearchId, searchedHotelId);
    tracking.logDefaultFlightShown(products, appSearchId);
  },
});

/** Begins a search and shows its first page; the first hotels may show while it still runs. */
export const searchDp: SearchDp = withDependencies(
  atomicAction(function searchDp(
    store: Pick<typeof dpStore, 'getState' | 'setState'>,
    user: Pick<typeof userStore, 'getState'>,
    getSortConfiguration: GetDefaultDpSortConfiguration,
    search: DpSearchResultsAndFiltersRepository,
    setPartialProducts: SetPartialDpProducts,
    tracking: Tracking,
    uuidGenerator: Pick<UUIDGenerator, 'generate'>,
    searchPreferences: DpSearchPreferences,
  ) {
    return startSearch(
      describeDpList(store, search, withDefaultFlight(tracking)),
      searchPreferences,
      getFirstDpOptions(user, getSortConfiguration),
      uuidGenerator.generate(),
      setPartialProducts,
    );
  }),
  ServiceKeys.DpStore,
  ServiceKeys.UserStore,
  ServiceKeys.GetDefaultDpSortConfiguration,
  ServiceKeys.DpSearchResultsAndFiltersRepository,
  ServiceKeys.SetPartialDpProducts,
  ServiceKeys.DpTrackingHelper,
  ServiceKeys.UUIDGenerator,
);

export const _onDpSearchPreferencesUpdate = function onDpSearchPreferencesUpdate(
  showOpenResults: SetDpSearchPreferences,
  searchPreferences: DpSearchPreferences,
  search: SearchDp = searchDp,
): void {
  if (getHotelSearchType(searchPreferences.destinationCity?.type) === HotelSearchType.Regular) {
    void search(searchPreferences);
  } else if (!NavigationHelper.isRoutePresent(DpFunnelNavigationHelper.DP_MAP_SCREEN_NAVIGATION_NAME)) {
    // With the map above the list, the map leads on.
    showOpenResults(searchPreferences);
  }
};

/** The results search again: at their first drawing and whenever their preferences change. */
export const onDpSearchPreferencesUpdate: SetDpSearchPreferences = withDependencies(
  atomicAction(_onDpSearchPreferencesUpdate),
  ServiceKeys.ShowDpOpenResultsFromRegularDpResults,
);

export const areThereDpFiltersApplied = atomicAction(function areThereDpFiltersApplied(
  store: Pick<typeof dpStore, 'getState'> = dpStore,
): boolean {
  return areThereHotelSelectedFilters(store.getState().searchOptions.appliedFilters);
}, false);

/** The error has been shown; what the list holds stays. */
export const resetDpError = atomicAction(function resetDpError(): void {
  clearError(dpStore);
});

/** Empties the results when their screen has closed. */
export const resetDpResource = atomicAction(function resetDpResource(): void {
  dpStore.setState(({ productsResource }) => ({ productsResource: productsResource.reset() }));
});
