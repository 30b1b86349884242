import type { AvailableFilters } from '../../features/hotels/hotelFilters';
import type { DpProducts } from '../../features/packages/dpProduct';
import { Resource } from '../resource';
import { createStore } from './createStore';
import { type DpSearchOptions, defaultDpSearchOptions } from './searchDefaults';

/** The working copy of the package filter screens. */
export type DpFiltersState = {
  productsResource: Resource<DpProducts>;
  availableFilters?: AvailableFilters;
  searchOptions: DpSearchOptions;
};

export const initialState: DpFiltersState = {
  productsResource: new Resource(),
  availableFilters: undefined,
  searchOptions: defaultDpSearchOptions,
};

export const dpFiltersStore = createStore(initialState);
