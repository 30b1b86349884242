import { atomicAction } from '../../../../core/di/atomicAction';
import type { Resource } from '../../../../core/resource';
import { hotelFiltersStore } from '../../../../core/stores/hotelFiltersStore';
import { hotelStore } from '../../../../core/stores/hotelStore';
import type { HotelProducts } from '../../hotelProduct';
import { areThereHotelSelectedFilters } from '../adapters/hasFilterValidValue';
import { hotelMapStore } from '../hotelMapStore';
import { clearError } from '../liveSearch/clearError';

export const areThereHotelFiltersApplied = atomicAction(function areThereHotelFiltersApplied(
  store: Pick<typeof hotelStore, 'getState'> = hotelStore,
): boolean {
  return areThereHotelSelectedFilters(store.getState().searchOptions.appliedFilters);
}, false);

export const areThereHotelMapFiltersApplied = atomicAction(function areThereHotelMapFiltersApplied(
  store: Pick<typeof hotelMapStore, 'getState'> = hotelMapStore,
): boolean {
  return areThereHotelSelectedFilters(store.getState().searchOptions.appliedFilters);
}, false);

// An error has been shown; what the list holds stays.

export const resetHotelError = atomicAction(function resetHotelError(): void {
  clearError(hotelStore);
});

export const resetHotelMapError = atomicAction(function resetHotelMapError(): void {
  clearError(hotelMapStore);
});

export const resetHotelFiltersError = atomicAction(function resetHotelFiltersError(): void {
  clearError(hotelFiltersStore);
});

/** Empties the results when their screen has closed. */
export const resetHotelResource = atomicAction(function resetHotelResource(
  store: Pick<typeof hotelStore, 'getState' | 'setState'> = hotelStore,
): void {
  const productsResource: Resource<HotelProducts> = store.getState().productsResource.reset();
  store.setState({ productsResource });
});
