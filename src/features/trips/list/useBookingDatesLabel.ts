import { useMemo } from 'react';
import {
  dateToUnixConverter,
  unixDateFormatterUtc,
  unixDateGeneratorUtc,
} from '../../../core/services/dates/dateServices';
import { getFormattedTripDates } from './getFormattedTripDates';

type TripDate = number | string | undefined;

/**
 * "3 - 10 Mar 2027", or nothing without a first day. A trip's days came as text or hold wall clocks: in UTC they are the
 * same days everywhere.
 */
export function useBookingDatesLabel(startDate: TripDate, endDate: TripDate): string {
  return useMemo(
    () =>
      getFormattedTripDates(
        startDate,
        endDate,
        unixDateGeneratorUtc,
        dateToUnixConverter,
        unixDateFormatterUtc,
      ) ?? '',
    [startDate, endDate],
  );
}
