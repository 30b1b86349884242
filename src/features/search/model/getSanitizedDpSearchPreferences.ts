import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { SearchParametersRetriever } from './defaultSearchParametersRetriever';
import type { getSanitizedHotelSearchPreferences } from './getSanitizedHotelSearchPreferences';
import { settleClassConflict } from './getSanitizedSearchPreferences';
import type { DpSearchPreferences, SearchMask } from './searchRecords';

/** Reads the package search that a results screen holds. What it lacks comes from the defaults of hotels. */
export function _getSanitizedDpSearchPreferences(
  sanitizeHotel: typeof getSanitizedHotelSearchPreferences,
  defaults: SearchParametersRetriever,
  stored: Partial<DpSearchPreferences> = {},
): SearchMask {
  return settleClassConflict(sanitizeHotel(stored), stored, defaults);
}

export type GetSanitizedDpSearchPreferences = (stored?: Partial<DpSearchPreferences>) => SearchMask;

export const getSanitizedDpSearchPreferences: GetSanitizedDpSearchPreferences = withDependencies(
  _getSanitizedDpSearchPreferences,
  ServiceKeys.GetSanitizedHotelSearchPreferences,
  ServiceKeys.SearchParametersRetriever,
);
