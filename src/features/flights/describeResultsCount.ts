import { getLocalisedValueForCount, getLocalizedWithPlaceHoldersValueFor } from '../../localization/localize';
import type { SearchOptions } from './flightRecords';

/** Such as "40 results", and "12 of 40 results" where filters leave some out. */
export function describeResultsCount({
  results = 0,
  resultsAfterFiltering = results,
}: Partial<SearchOptions> = {}): string {
  return resultsAfterFiltering === results
    ? getLocalisedValueForCount(results, {
        zero: 'mobile_app.hdp.results',
        one: 'mobile_app.hdp.result',
        many: 'mobile_app.hdp.results',
      })
    : getLocalizedWithPlaceHoldersValueFor('mobile_app.hdp.results_of', [resultsAfterFiltering, results]);
}
