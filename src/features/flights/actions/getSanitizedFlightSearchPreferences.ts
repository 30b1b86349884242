import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { getSanitizedSearchPreferences } from '../../search/model/getSanitizedSearchPreferences';
import type { FlightSearchPreferences, SearchMask } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';

export const _getSanitizedFlightSearchPreferences = (
  sanitize: typeof getSanitizedSearchPreferences,
  stored?: FlightSearchPreferences,
): SearchMask => sanitize(SearchProductType.flight, { flight: stored });

/** The stored search as it can be searched for today. */
export const getSanitizedFlightSearchPreferences: (stored?: FlightSearchPreferences) => SearchMask =
  withDependencies(_getSanitizedFlightSearchPreferences, ServiceKeys.GetSanitizedSearchPreferences);
