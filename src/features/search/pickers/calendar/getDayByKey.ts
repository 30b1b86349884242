import { unixDateGenerator as dates, unixDateFormatter } from '../../../../core/services/dates/dateServices';

const DAYS_IN_WEEK = 7;

/** The day to which a key leads from `day`, both written YYYY-MM-DD; nothing for the keys that lead nowhere. */
export function getDayByKey(key: string, day: string): string | undefined {
  const weekday = dates.getIsoDayOfTheWeek(day);
  const move = (days: number) => unixDateFormatter.formatToYearMonthDayWithDash(dates.addDays(day, days));
  switch (key) {
    case 'ArrowLeft':
      return move(-1);
    case 'ArrowRight':
      return move(1);
    case 'ArrowUp':
      return move(-DAYS_IN_WEEK);
    case 'ArrowDown':
      return move(DAYS_IN_WEEK);
    case 'Home':
      return move(1 - weekday);
    case 'End':
      return move(DAYS_IN_WEEK - weekday);
    case 'PageUp':
      return unixDateFormatter.formatToYearMonthDayWithDash(dates.addMonths(day, -1));
    case 'PageDown':
      return unixDateFormatter.formatToYearMonthDayWithDash(dates.addMonths(day, 1));
    default:
      return undefined;
  }
}
