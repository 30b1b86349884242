import { unixDateFormatterUtc, unixDateGenerator } from '../../../core/services/dates/dateServices';
import type { UnixSeconds } from './searchRecords';

/**
 * A calendar day that came as text is midnight UTC, which west of Greenwich is still the day before. A search reads its
 * dates in the device's time zone: there noon stands for the day, as in the calendar.
 */
export const keepCalendarDay = (midnightUtc: UnixSeconds): UnixSeconds =>
  unixDateGenerator.getNoon(unixDateFormatterUtc.formatToYearMonthDayWithDash(midnightUtc));
