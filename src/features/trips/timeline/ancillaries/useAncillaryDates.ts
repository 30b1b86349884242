import { DateFormat } from '../../../../core/services/dates/dateFormat';
import { unixDateGeneratorUtc } from '../../../../core/services/dates/dateServices';
import { useFormattedDate } from '../useFormattedDate';

/** "3 - 7 MAY 2027", with as much of the first day as the second doesn't say. */
export function useAncillaryDates(start: number, end: number, separator: string): string {
  const first = useFormattedDate(start, getFirstPattern(start, end), false);
  const last = useFormattedDate(end, DateFormat.DateMonthYear, false);
  return [first, separator, last].filter(Boolean).join(' ').toUpperCase();
}

/** Days are cut where they are written: these times hold wall clocks read as UTC. */
function getFirstPattern(start: number, end: number): string {
  if (!unixDateGeneratorUtc.isSameInYears(start, end)) {
    return DateFormat.DateMonthYear;
  }
  return unixDateGeneratorUtc.isSameInMonths(start, end) ? 'D' : DateFormat.DateMonth;
}
