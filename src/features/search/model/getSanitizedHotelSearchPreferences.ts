import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { canHandleFlexibleDates } from './canHandleFlexibleDates';
import {
  defaultSearchParametersRetriever,
  type SearchParametersRetriever,
} from './defaultSearchParametersRetriever';
import { sanitizeStay } from './getSanitizedSearchPreferences';
import { getSanitizedDepartureDate, getSanitizedReturnDate } from './sanitizedDates';
import type { HotelSearchPreferences, SearchMask } from './searchRecords';
import { DatesSelectionType, SearchProductType } from './searchVocabulary';

/** Reads the hotel search that a results screen holds. Flexible dates come only where they are in use. */
export function getSanitizedHotelSearchPreferences(
  stored: Partial<HotelSearchPreferences> = {},
  defaults: SearchParametersRetriever = defaultSearchParametersRetriever,
  dateGenerator = new UnixDateGenerator(),
  acceptsFlexibleDates = canHandleFlexibleDates,
  sanitizeDeparture = getSanitizedDepartureDate,
  sanitizeReturn = getSanitizedReturnDate,
): SearchMask {
  const searchMask = sanitizeStay(SearchProductType.hotel, stored, {
    defaults,
    dateGenerator,
    acceptsFlexibleDates,
    sanitizeDeparture,
    sanitizeReturn,
  });
  return searchMask.datesSelectionType === DatesSelectionType.FlexibleDates
    ? searchMask
    : { ...searchMask, flexibleDates: undefined };
}
