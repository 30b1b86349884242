import type { AvailableFilters } from '../../features/hotels/hotelFilters';
import type { DpProducts } from '../../features/packages/dpProduct';
import type { DpSearchPreferences } from '../../features/search/model/searchRecords';
import { Resource } from '../resource';
import {
  type DpSearchOptions,
  defaultDpSearchOptions,
  type InitialPreferences,
  type SearchTrackingFields,
} from './searchDefaults';
import { TrackingSubsources } from './trackingSubsources';

export type DpResultsState = {
  productsResource: Resource<DpProducts>;
  availableFilters?: AvailableFilters;
  searchOptions: DpSearchOptions;
  searchPreferences: InitialPreferences<DpSearchPreferences>;
  trackingFields?: SearchTrackingFields;
};

/** The results with a destination and those without one start alike. */
export const initialState: DpResultsState = {
  productsResource: new Resource(),
  availableFilters: undefined,
  searchOptions: defaultDpSearchOptions,
  searchPreferences: { rooms: [], vtSubSource: TrackingSubsources.DPSearch },
  trackingFields: undefined,
};
