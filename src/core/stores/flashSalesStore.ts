import type { AvailableFilters } from '../../features/hotels/hotelFilters';
import type { DpProducts } from '../../features/packages/dpProduct';
import type { DpSearchPreferences } from '../../features/search/model/searchRecords';
import { Resource } from '../resource';
import { keepChosenMonths } from './chosenMonths';
import { createPersistedStore } from './createStore';
import { keptWith } from './keptForm';
import { keptSearch } from './keptSearch';
import {
  type DpSearchOptions,
  defaultDpSearchOptions,
  type InitialPreferences,
  type SearchTrackingFields,
} from './searchDefaults';
import { TrackingSubsources } from './trackingSubsources';

export type FlashSalesState = {
  items: Resource<DpProducts>;
  availableFilters?: AvailableFilters;
  searchOptions: DpSearchOptions;
  preferences: InitialPreferences<DpSearchPreferences>;
  trackingFields?: SearchTrackingFields;
};

const initialState: FlashSalesState = {
  items: new Resource(),
  availableFilters: undefined,
  searchOptions: { ...defaultDpSearchOptions, appliedFilters: { flashSales: true } },
  preferences: { rooms: [], vtSubSource: TrackingSubsources.DPSearch },
  trackingFields: undefined,
};

export const flashSalesStore = keepChosenMonths(
  createPersistedStore(initialState, {
    name: 'flash-sales-store',
    version: 3,
    fields: ['preferences'],
    forms: { preferences: keptWith(['rooms'], keptSearch) },
    migrate: () => initialState,
  }),
  'preferences',
);
