import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import type { SearchParametersRetriever } from './defaultSearchParametersRetriever';
import type { UnixSeconds } from './searchRecords';
import { SearchProductType } from './searchVocabulary';

type DateInput = {
  productType: SearchProductType;
  departureDate?: UnixSeconds | null;
  dateGenerator: UnixDateGenerator;
  searchParametersRetriever: SearchParametersRetriever;
};

/** A day that has passed gives way to the product's default; an hour of today that has passed does not. */
export function getSanitizedDepartureDate({
  productType,
  departureDate,
  dateGenerator,
  searchParametersRetriever,
}: DateInput): UnixSeconds | undefined {
  if (departureDate && dateGenerator.isSameOrAfterTodayInDays(departureDate)) {
    return departureDate;
  }
  return searchParametersRetriever.getDefaultDepartureDates()(dateGenerator.now(), dateGenerator)[
    productType
  ];
}

/**
 * Expects a departure that is sanitised already. A trip never ends before it begins, and a stay has at least one
 * night. A return that breaks this gives way to the product's default: for flights, a one-way trip.
 */
export function getSanitizedReturnDate({
  productType,
  departureDate,
  returnDate,
  dateGenerator,
  searchParametersRetriever,
}: DateInput & { returnDate?: UnixSeconds | null }): UnixSeconds | undefined {
  const now = dateGenerator.now();
  const begin = departureDate || now;
  const isAllowed = (date: UnixSeconds, earliest: UnixSeconds) =>
    productType === SearchProductType.flight
      ? dateGenerator.isSameOrAfterInDays(date, earliest)
      : dateGenerator.isAfterInDays(date, earliest);
  if (returnDate && isAllowed(returnDate, now) && isAllowed(returnDate, begin)) {
    return returnDate;
  }
  return searchParametersRetriever.getDefaultReturnDates()(begin, dateGenerator)[productType];
}
