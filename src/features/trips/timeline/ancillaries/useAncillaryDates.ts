import { UTCTimestampAdapter } from '../../../../core/services/dates/timestampAdapter';
import { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import { useFormattedDate } from '../useFormattedDate';

/** Days are cut where they are written: these times hold wall clocks read as UTC. */
const datesInUtc = new UnixDateGenerator(new UTCTimestampAdapter());

function useDateParts(date: number) {
  const day = useFormattedDate(date, 'D', false);
  const month = useFormattedDate(date, 'MMM', false)?.toUpperCase();
  const year = useFormattedDate(date, 'Y', false);
  return { day, month, year };
}

/** "3 - 7 MAY 2027", with as much of the first day as the second doesn't say. */
export function useAncillaryDates(start: number, end: number, separator: string): string {
  const first = useDateParts(start);
  const last = useDateParts(end);
  const isSameYear = datesInUtc.isSameInYears(start, end);
  return [
    first.day,
    !datesInUtc.isSameInMonths(start, end) && first.month,
    !isSameYear && first.year,
    separator,
    last.day,
    last.month,
    last.year,
  ]
    .filter(Boolean)
    .join(' ');
}
