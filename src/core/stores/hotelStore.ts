import type { AvailableFilters } from '../../features/hotels/hotelFilters';
import type { HotelProducts } from '../../features/hotels/hotelProduct';
import type { HotelSearchPreferences } from '../../features/search/model/searchRecords';
import { Resource } from '../resource';
import { keepChosenMonths } from './chosenMonths';
import { createStore } from './createStore';
import {
  defaultHotelSearchOptions,
  type HotelSearchOptions,
  type SearchTrackingFields,
} from './searchDefaults';

export type HotelResultsState = {
  productsResource: Resource<HotelProducts>;
  availableFilters?: AvailableFilters;
  searchOptions: HotelSearchOptions;
  searchPreferences?: HotelSearchPreferences;
  trackingFields?: SearchTrackingFields;
};

export const initialState: HotelResultsState = {
  productsResource: new Resource(),
  availableFilters: undefined,
  searchOptions: defaultHotelSearchOptions,
  searchPreferences: undefined,
  trackingFields: undefined,
};

export const hotelStore = keepChosenMonths(createStore(initialState), 'searchPreferences');
