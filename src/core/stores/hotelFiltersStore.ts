import type { AvailableFilters } from '../../features/hotels/hotelFilters';
import type { HotelProducts } from '../../features/hotels/hotelProduct';
import { Resource } from '../resource';
import { createStore } from './createStore';
import { defaultHotelSearchOptions, type HotelSearchOptions } from './searchDefaults';

/** The working copy of the filter screens. */
export type HotelFiltersState = {
  productsResource: Resource<HotelProducts>;
  availableFilters?: AvailableFilters;
  searchOptions: HotelSearchOptions;
};

export const initialState: HotelFiltersState = {
  productsResource: new Resource(),
  availableFilters: undefined,
  searchOptions: defaultHotelSearchOptions,
};

export const hotelFiltersStore = createStore(initialState);
