import { useMemo } from 'react';
import { dateToUnixConverter, unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import { UTCTimestampAdapter } from '../../../core/services/dates/timestampAdapter';
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { getFormattedTripDates } from './getFormattedTripDates';

/** A trip's days came as text or hold wall clocks: in UTC they are the same days everywhere. */
const datesInUtc = new UnixDateGenerator(new UTCTimestampAdapter());

type TripDate = number | string | undefined;

/** "3 - 10 Mar 2027", or nothing without a first day. */
export function useBookingDatesLabel(startDate: TripDate, endDate: TripDate): string {
  return useMemo(
    () =>
      getFormattedTripDates(startDate, endDate, datesInUtc, dateToUnixConverter, unixDateFormatterUtc) ?? '',
    [startDate, endDate],
  );
}
