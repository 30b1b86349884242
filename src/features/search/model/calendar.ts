import type { UnixSeconds } from './searchRecords';

export type OptionalDate = UnixSeconds | null;

/** A day of a month, or a blank that fills up the month's first or last week. */
export type CalendarDay = {
  date: OptionalDate;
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
