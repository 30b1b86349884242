import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import type { SearchState } from '../../../core/stores/searchStore';
import { defaultSearchParametersRetriever } from '../../search/model/defaultSearchParametersRetriever';
import { getSanitizedSearchPreferences } from '../../search/model/getSanitizedSearchPreferences';
import type { SearchMask } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';

/**
 * The package search of the inspiration section, read for today. It is a new record at each call: a component selects
 * a plain value from it, or it renders for ever.
 */
export function selectInspirationSearchMask(
  { inspirationSearchPreferences }: Pick<SearchState, 'inspirationSearchPreferences'>,
  defaults = defaultSearchParametersRetriever,
  dateGenerator = new UnixDateGenerator(),
): SearchMask {
  return getSanitizedSearchPreferences(
    SearchProductType.dp,
    inspirationSearchPreferences,
    defaults,
    dateGenerator,
  );
}
