import { DateFormat } from '../../../../core/services/dates/dateFormat';
import { UTCTimestampAdapter } from '../../../../core/services/dates/timestampAdapter';
import { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import { useFormattedDate } from '../useFormattedDate';

/** Days are cut where they are written: these times hold wall clocks read as UTC. */
const datesInUtc = new UnixDateGenerator(new UTCTimestampAdapter());

/** "3 - 7 MAY 2027", with as much of the first day as the second doesn't say. */
export function useAncillaryDates(start: number, end: number, separator: string): string {
  const first = useFormattedDate(start, getFirstPattern(start, end), false);
  const last = useFormattedDate(end, DateFormat.DateMonthYear, false);
  return [first, separator, last].filter(Boolean).join(' ').toUpperCase();
}

function getFirstPattern(start: number, end: number): string {
  if (!datesInUtc.isSameInYears(start, end)) {
    return DateFormat.DateMonthYear;
  }
  return datesInUtc.isSameInMonths(start, end) ? 'D' : DateFormat.DateMonth;
}
