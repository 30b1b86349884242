import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { dpStore } from '../../../core/stores/dpStore';
import { DpFunnelNavigationHelper } from '../../../navigation/helpers/dpFunnelNavigationHelper';
import { NavigationHelper } from '../../../navigation/helpers/navigationHelper';
import { getHotelSearchType } from '../../hotels/getHotelSearchType';
import { areThereHotelSelectedFilters } from '../../hotels/search/adapters/hasFilterValidValue';
import { clearError } from '../../hotels/search/liveSearch/clearError';
import { HotelSearchType } from '../../search/model/hotelSearchType';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { type SearchDp, searchDp } from '../search/dpSearchActions';
import type { SetDpSearchPreferences } from '../setDpMapSearchPreferences';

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
