import type { AvailableFilters } from '../../features/hotels/hotelFilters';
import type { HotelProducts } from '../../features/hotels/hotelProduct';
import { Resource } from '../resource';
import { createStore } from './createStore';
import { type DpSearchOptions, defaultDpSearchOptions } from './searchDefaults';

/** The working copy of the package filter screens. */
export type DpFiltersState = {
  productsResource: Resource<HotelProducts>;
  availableFilters?: AvailableFilters;
  searchOptions: DpSearchOptions;
};

export const initialState: DpFiltersState = {
  productsResource: new Resource(),
  availableFilters: undefined,
  searchOptions: defaultDpSearchOptions,
};

export const dpFiltersStore = createStore(initialState);
