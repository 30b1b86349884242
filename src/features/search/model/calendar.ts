import type { UnixSeconds } from './searchRecords';

/** A day of a month, or a blank that fills up the month's first or last week. */
export type CalendarDay = {
  date: UnixSeconds | null;
  /** 1 for Monday to 7 for Sunday. */
  weekdayIndex: number | null;
};

/** Seven days, Monday first. */
export type CalendarWeek = { days: CalendarDay[] };

export type CalendarMonth = {
  /** A moment inside the month. */
  date: UnixSeconds;
  weeks: CalendarWeek[];
};

/** The months that the dates screen offers. It is built once and then only read. */
export type Calendar = { months: CalendarMonth[] };
