export enum CalendarDayTextStatus {
  active = 0,
  /** A past day or a blank: it can't be chosen. */
  inactive = 1,
  /** The departure, the return or a day between them. */
  selected = 2,
}

/** The part that a day has in the band over the chosen days. A band breaks at the end of a week. */
export enum CalendarDayBackgroundStatus {
  default = 0,
  departureOnly = 1,
  departure = 2,
  departureEndOfLine = 3,
  inBetweenStartOfLine = 4,
  inBetween = 5,
  inBetweenEndOfLine = 6,
  return = 7,
  returnStartOfLine = 8,
  sameDay = 9,
}

export type CalendarDayStatus = { text: CalendarDayTextStatus; background: CalendarDayBackgroundStatus };
