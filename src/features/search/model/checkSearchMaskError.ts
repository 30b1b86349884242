import type { SearchMaskError } from './searchMaskError';
import {
  type SearchMaskSanityCheckerImplementation,
  searchMaskSanityChecker,
} from './searchMaskSanityChecker';
import type { SearchMask } from './searchRecords';
import type { SearchProductType } from './searchVocabulary';

/** What a search lacks before it can start. */
export function checkSearchMaskError(
  productType: SearchProductType,
  searchMask: SearchMask,
  checker: Pick<SearchMaskSanityCheckerImplementation, 'hasAnyErrors'> = searchMaskSanityChecker,
): SearchMaskError | null {
  return checker.hasAnyErrors(productType, searchMask);
}
