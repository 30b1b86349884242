import { getLocalizedWithPlaceHoldersValueFor } from '../../localization/localize';
import type { SearchOptions } from './flightRecords';

/** Such as "40 results", and "12 of 40 results" where filters leave some out. */
export function describeResultsCount({
  results = 0,
  resultsAfterFiltering = results,
}: Partial<SearchOptions> = {}): string {
  return resultsAfterFiltering === results
    ? getLocalizedWithPlaceHoldersValueFor('mobile_app.hdp.results', [results])
    : getLocalizedWithPlaceHoldersValueFor('mobile_app.hdp.results_of', [resultsAfterFiltering, results]);
}
