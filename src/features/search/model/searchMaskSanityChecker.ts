/*
 * Finds the first reason why a search can't start yet. The checks are asked in a fixed order; one
 * that doesn't handle the product is skipped without looking at the places.
 */
import type { SearchMaskError } from './searchMaskError';
import {
  NoDestinationSelectedForDpSanityCheck,
  NoDestinationSelectedForHotelSanityCheck,
  NoOriginOrDestinationSelectedForFlightSanityCheck,
  NoOriginSelectedForDpSanityCheck,
  type SearchMaskSanityCheck,
} from './searchMaskSanityChecks';
import type { SearchMask } from './searchRecords';
import type { SearchProductType } from './searchVocabulary';

export class SearchMaskSanityCheckerImplementation {
  /** Asked from the top; the first one that fails is told. Products of web pages need nothing. */
  private readonly sanityChecks: readonly SearchMaskSanityCheck[] = [
    new NoOriginOrDestinationSelectedForFlightSanityCheck(),
    new NoOriginSelectedForDpSanityCheck(),
    new NoDestinationSelectedForDpSanityCheck(),
    new NoDestinationSelectedForHotelSanityCheck(),
  ];

  /**
   * Null means that nothing is missing, or that no check handles the product. A package without
   * both places gets the error of its origin, because that check stands before the one of its
   * destination.
   */
  hasAnyErrors(productType: SearchProductType, searchMask: SearchMask): SearchMaskError | null {
    const failed = this.sanityChecks.find(
      (check) => check.canHandle(productType, searchMask.datesSelectionType) && !check.isValid(searchMask),
    );
    return failed?.getError() ?? null;
  }
}

export const searchMaskSanityChecker = new SearchMaskSanityCheckerImplementation();
