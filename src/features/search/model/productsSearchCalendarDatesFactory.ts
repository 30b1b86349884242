/*
 * Builds a calendar of 13 months, beginning with the month of a given start. Each month is split
 * into weeks by walking its days in order: blanks go in before the first day, each Sunday closes a
 * week, and blanks follow the last day. This order puts every day at the position of its weekday,
 * so a week has seven entries.
 */
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import type { Calendar, CalendarDay, CalendarMonth, CalendarWeek } from './calendar';
import type { UnixSeconds } from './searchRecords';

const MONDAY = 1;
const SUNDAY = 7;

const appendBlanks = (days: CalendarDay[], count: number) => {
  for (let i = 0; i < count; i++) {
    days.push({ date: null, weekdayIndex: null });
  }
};

/** Lays out months in weeks from Monday to Sunday. A week never holds days of two months. */
export class ProductsSearchCalendarDatesFactory {
  static readonly NUMBER_OF_MONTHS_TO_SHOW = 13;

  constructor(private readonly dates: UnixDateGenerator) {}

  /** Every day keeps the time of day of the start. */
  get(start: UnixSeconds): Calendar {
    const months: CalendarMonth[] = [];
    for (let i = 0; i < ProductsSearchCalendarDatesFactory.NUMBER_OF_MONTHS_TO_SHOW; i++) {
      // Counted from the start and not from the month before, so a day shortened in a short month
      // doesn't carry over to the later ones.
      const month: CalendarMonth = { date: this.dates.addMonths(start, i), weeks: [] };
      month.weeks.push(...this.getWeeksInMonth(month));
      months.push(month);
    }
    return { months };
  }

  getWeeksInMonth({ date: month }: Pick<CalendarMonth, 'date'>): CalendarWeek[] {
    const lastDay = this.dates.numberOfDaysInMonth(month);
    const weeks: CalendarWeek[] = [];
    let days: CalendarDay[] = [];
    for (let day = 1; day <= lastDay; day++) {
      const date = this.dates.addDaysToMonth(month, day);
      const weekdayIndex = this.dates.getIsoDayOfTheWeek(date);
      if (day === 1) {
        this.fillBlanksBeforeFirstDayOfTheMonth(days, weekdayIndex);
      }
      days.push({ date, weekdayIndex });
      if (day === lastDay) {
        this.fillBlanksAfterLastDayOfTheMonth(days, weekdayIndex);
      }
      // One condition for both cases: a month that ends on a Sunday closes its week once and
      // leaves no empty week behind.
      if (day === lastDay || weekdayIndex === SUNDAY) {
        weeks.push({ days });
        // A new array, because the week just added holds the old one.
        days = [];
      }
    }
    return weeks;
  }

  fillBlanksBeforeFirstDayOfTheMonth(days: CalendarDay[], isoWeekday: number): void {
    // A month that begins on a Wednesday (3) gets 3 - 1 = 2 blanks, one that begins on a Monday
    // none.
    appendBlanks(days, isoWeekday - MONDAY);
  }

  fillBlanksAfterLastDayOfTheMonth(days: CalendarDay[], isoWeekday: number): void {
    // A month that ends on a Friday (5) gets 7 - 5 = 2 blanks, one that ends on a Sunday none.
    appendBlanks(days, SUNDAY - isoWeekday);
  }
}
