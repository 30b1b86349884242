import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { hotelStore } from '../../../../core/stores/hotelStore';
import { HotelFunnelNavigationHelper } from '../../hotelFunnelNavigationHelper';
import type { hotelMapStore } from '../hotelMapStore';
import type { CleanOngoingRequests } from './cleanOngoingHotelRequests';
import type { SetInitialHotelFiltersState } from './hotelStateSetters';

// A count that comes late would overwrite what a filter screen starts from, so it is ended first.

/** Opens the filters of the results with what the list holds. */
export const showRegularHotelFilters: SetInitialHotelFiltersState = withDependencies(
  atomicAction(function showRegularHotelFilters(
    cleanUp: CleanOngoingRequests,
    setInitialState: SetInitialHotelFiltersState,
    ...state: Parameters<SetInitialHotelFiltersState>
  ): void {
    cleanUp();
    setInitialState(...state);
    HotelFunnelNavigationHelper.navigateToRegularHotelFiltersScreen();
  }),
  ServiceKeys.CleanOngoingHotelFiltersRequest,
  ServiceKeys.SetInitialHotelFiltersState,
);

export const _showHotelMapFilters = function showHotelMapFilters(
  cleanUp: CleanOngoingRequests,
  setInitialState: SetInitialHotelFiltersState,
  listStore: Pick<typeof hotelStore, 'getState'>,
  mapStore: Pick<typeof hotelMapStore, 'getState'>,
): void {
  const { productsResource, searchOptions, availableFilters } = mapStore.getState();
  const { totalNumberOfResults } = listStore.getState().searchOptions.pagination;
  cleanUp();
  setInitialState(
    productsResource,
    {
      ...searchOptions,
      pagination: { ...searchOptions.pagination, totalNumberOfResults },
      // The filters of the map hold for the whole destination.
      mapOptions: { mapBounds: undefined },
    },
    availableFilters,
  );
  HotelFunnelNavigationHelper.navigateToHotelMapFiltersScreen();
};

/** Opens the filters of the map. */
export const showHotelMapFilters: () => void = withDependencies(
  atomicAction(_showHotelMapFilters),
  ServiceKeys.CleanOngoingHotelFiltersRequest,
  ServiceKeys.SetInitialHotelFiltersState,
  ServiceKeys.HotelStore,
  ServiceKeys.HotelMapStore,
);
