/*
 * Holds the rules about which places each product needs, one class per rule. A caller asks
 * canHandle first, then isValid, and takes getError only after a failure. The classes keep no
 * state and don't repeat the product test in isValid, so skipping canHandle would judge one
 * product by the rule of another.
 */
import { SearchMaskError } from './searchMaskError';
import type { SearchLocation, SearchMask } from './searchRecords';
import { type DatesSelectionType, SearchProductType } from './searchVocabulary';

/** One thing that a search needs before it can start. */
export type SearchMaskSanityCheck = {
  /**
   * The date selection is offered to every check, but the ones here decide by the product alone.
   */
  canHandle(productType: SearchProductType, datesSelectionType?: DatesSelectionType): boolean;
  isValid(searchMask: SearchMask): boolean;
  getError(): SearchMaskError;
};

/**
 * A place counts only by its code: one with a title but an empty code is as good as none.
 */
const isPresent = (location?: SearchLocation) => Boolean(location?.code);

export class NoOriginOrDestinationSelectedForFlightSanityCheck implements SearchMaskSanityCheck {
  canHandle(productType: SearchProductType): boolean {
    return productType === SearchProductType.flight;
  }

  isValid({ origin, destination }: SearchMask): boolean {
    // One error covers both places, so either one missing is enough to fail.
    return isPresent(origin) && isPresent(destination);
  }

  getError(): SearchMaskError {
    return SearchMaskError.noOriginOrDestinationSelected();
  }
}

/**
 * Packages split origin and destination into two checks, so that each can have its own text.
 */
export class NoOriginSelectedForDpSanityCheck implements SearchMaskSanityCheck {
  canHandle(productType: SearchProductType): boolean {
    return productType === SearchProductType.dp;
  }

  isValid({ origin }: SearchMask): boolean {
    return isPresent(origin);
  }

  getError(): SearchMaskError {
    return SearchMaskError.noOriginForDPSelected();
  }
}

export class NoDestinationSelectedForDpSanityCheck implements SearchMaskSanityCheck {
  canHandle(productType: SearchProductType): boolean {
    return productType === SearchProductType.dp;
  }

  isValid({ destination }: SearchMask): boolean {
    return isPresent(destination);
  }

  getError(): SearchMaskError {
    return SearchMaskError.noDestinationForDPSelected();
  }
}

/**
 * Asks for no origin, since a hotel search has only a destination.
 */
export class NoDestinationSelectedForHotelSanityCheck implements SearchMaskSanityCheck {
  canHandle(productType: SearchProductType): boolean {
    return productType === SearchProductType.hotel;
  }

  isValid({ destination }: SearchMask): boolean {
    return isPresent(destination);
  }

  getError(): SearchMaskError {
    return SearchMaskError.noDestinationForHotelSelected();
  }
}
