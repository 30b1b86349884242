import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { hotelStore } from '../../../../core/stores/hotelStore';
import { HotelFunnelNavigationHelper } from '../../../../navigation/helpers/hotelFunnelNavigationHelper';
import type { hotelMapStore } from '../hotelMapStore';
import { getMapFiltersOptions } from '../liveSearch/getMapFiltersOptions';
import type { SetInitialHotelFiltersState } from './hotelStateSetters';

/** Opens the filters of the results with what the list holds. */
export const showRegularHotelFilters: SetInitialHotelFiltersState = withDependencies(
  atomicAction(function showRegularHotelFilters(
    setInitialState: SetInitialHotelFiltersState,
    ...state: Parameters<SetInitialHotelFiltersState>
  ): void {
    setInitialState(...state);
    HotelFunnelNavigationHelper.navigateToRegularHotelFiltersScreen();
  }),
  ServiceKeys.SetInitialHotelFiltersState,
);

export const _showHotelMapFilters = function showHotelMapFilters(
  setInitialState: SetInitialHotelFiltersState,
  listStore: Pick<typeof hotelStore, 'getState'>,
  mapStore: Pick<typeof hotelMapStore, 'getState'>,
): void {
  const { productsResource, searchOptions, availableFilters } = mapStore.getState();
  const options = getMapFiltersOptions(searchOptions, listStore.getState().searchOptions);
  setInitialState(productsResource, options, availableFilters);
  HotelFunnelNavigationHelper.navigateToHotelMapFiltersScreen();
};

export const showHotelMapFilters: () => void = withDependencies(
  atomicAction(_showHotelMapFilters),
  ServiceKeys.SetInitialHotelFiltersState,
  ServiceKeys.HotelStore,
  ServiceKeys.HotelMapStore,
);
