import { unixDateFormatterUtc, unixDateGenerator } from '../../../core/services/dates/dateServices';
import type { UnixSeconds } from './searchRecords';

/**
 * A calendar day that came as text is midnight UTC, which west of Greenwich is still the day before. A search
 * reads its dates in the device's time zone: there, local midnight stands for the day.
 */
export function keepCalendarDay(midnightUtc: UnixSeconds): UnixSeconds {
  const day = unixDateFormatterUtc.formatToYearMonthDayWithDash(midnightUtc);
  return unixDateGenerator.isSameAsYearMonthDayDashSeparated(midnightUtc, day)
    ? midnightUtc
    : unixDateGenerator.subtractTime(day);
}
