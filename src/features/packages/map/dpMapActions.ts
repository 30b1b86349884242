import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { Resource } from '../../../core/resource';
import type { DpResultsState } from '../../../core/stores/dpInitialState';
import type { dpStore } from '../../../core/stores/dpStore';
import { DpFunnelNavigationHelper } from '../../../navigation/helpers/dpFunnelNavigationHelper';
import { getHotelSearchType } from '../../hotels/getHotelSearchType';
import { divideForMap } from '../../hotels/search/adapters/divideForMap';
import { clearError } from '../../hotels/search/liveSearch/clearError';
import { getMapFiltersOptions } from '../../hotels/search/liveSearch/getMapFiltersOptions';
import { HotelSearchType } from '../../search/model/hotelSearchType';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { dpMapStore } from '../dpMapStore';
import { isDpSearch } from '../isDpSearch';
import { getDpProductsCenterCoordinates, getDpProductsMapBounds, getHotel } from '../search/dpProductRules';
import type { SearchDp } from '../search/dpSearchActions';
import type { SetDpMapInitialState, SetInitialDpFiltersState } from '../search/dpStateSetters';
import type { SetDpSearchPreferences } from '../setDpMapSearchPreferences';

export const _showDpMap = function showDpMap(
  setInitialState: SetDpMapInitialState,
  { productsResource, searchOptions, searchPreferences, ...results }: DpResultsState,
): void {
  const { products, points } = productsResource.data ?? {};
  const map = divideForMap(products ?? [], points ?? [], getHotel);
  setInitialState({
    productsResource: new Resource(map),
    availableFilters: results.availableFilters,
    searchOptions: { ...searchOptions, pagination: { ...searchOptions.pagination, offset: 0 } },
    searchPreferences: isDpSearch(searchPreferences) ? searchPreferences : undefined,
    trackingFields: results.trackingFields,
    cityCenterCoordinates: getDpProductsCenterCoordinates(map.products),
    mapBounds: getDpProductsMapBounds(map.products),
  });
  DpFunnelNavigationHelper.navigateToMapScreen();
};

/** Opens the map with the packages of the results. */
export const showDpMap: (results: DpResultsState) => void = withDependencies(
  atomicAction(_showDpMap),
  ServiceKeys.SetDpMapInitialState,
);

export const _showDpMapFilters = function showDpMapFilters(
  setInitialState: SetInitialDpFiltersState,
  listStore: Pick<typeof dpStore, 'getState'>,
  mapStore: Pick<typeof dpMapStore, 'getState'>,
): void {
  const { productsResource, searchOptions, availableFilters } = mapStore.getState();
  const options = getMapFiltersOptions(searchOptions, listStore.getState().searchOptions);
  setInitialState(productsResource, options, availableFilters);
  DpFunnelNavigationHelper.navigateToDpMapFiltersScreen();
};

export const showDpMapFilters: () => void = withDependencies(
  atomicAction(_showDpMapFilters),
  ServiceKeys.SetInitialDpFiltersState,
  ServiceKeys.DpStore,
  ServiceKeys.DpMapStore,
);

export const _onDpMapSearchPreferencesUpdate = function onDpMapSearchPreferencesUpdate(
  search: SearchDp,
  showOpenResults: SetDpSearchPreferences,
  searchPreferences: DpSearchPreferences,
): void {
  if (getHotelSearchType(searchPreferences.destinationCity?.type) === HotelSearchType.Regular) {
    void search(searchPreferences);
  } else {
    showOpenResults(searchPreferences);
  }
};

/** The map searches again. */
export const onDpMapSearchPreferencesUpdate: SetDpSearchPreferences = withDependencies(
  atomicAction(_onDpMapSearchPreferencesUpdate),
  ServiceKeys.SearchDpMap,
  ServiceKeys.ShowDpOpenResultsFromRegularDpResults,
);

/** The error has been shown; the packages stay. */
export const resetDpMapError = atomicAction(function resetDpMapError(): void {
  clearError(dpMapStore);
});
