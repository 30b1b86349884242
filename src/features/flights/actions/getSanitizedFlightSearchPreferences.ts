import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { sanitizeFlight } from '../../search/model/getSanitizedSearchPreferences';
import type { FlightSearchPreferences, SearchMask } from '../../search/model/searchRecords';

/** The stored search as it can be searched for today. */
export const getSanitizedFlightSearchPreferences: (stored?: FlightSearchPreferences) => SearchMask =
  withDependencies(
    sanitizeFlight,
    ServiceKeys.SearchParametersRetriever,
    ServiceKeys.UnixDateGenerator,
    ServiceKeys.GetSanitizedDepartureDate,
    ServiceKeys.GetSanitizedReturnDate,
  );
