import type { Dayjs } from './dateLibrary';
import {
  type DateValue,
  LocalTimestampAdapter,
  type TimestampAdapter,
  type UnixDate,
} from './timestampAdapter';

type DateUnit = 'minutes' | 'days' | 'months' | 'years';
type CalendarUnit = 'minute' | 'day' | 'month' | 'year';

const DAYS_IN_WEEK = 7;
const FRIDAY = 5;
const NOON = 12;

function isoDay(date: Dayjs): number {
  return date.day() || DAYS_IN_WEEK;
}

/**
 * Arithmetic, comparisons and calendar questions, answered in the adapter's time zone.
 * An unreadable date gives NaN, and every comparison with it is false.
 */
export class UnixDateGenerator {
  constructor(private readonly adapter: TimestampAdapter = new LocalTimestampAdapter()) {}

  now(): UnixDate {
    return this.adapter.now();
  }

  add(date: DateValue, amount: number, unit: DateUnit): UnixDate {
    return this.adapter.format(this.adapter.parse(date).add(amount, unit));
  }

  subtract(date: DateValue, amount: number, unit: DateUnit): UnixDate {
    return this.adapter.format(this.adapter.parse(date).subtract(amount, unit));
  }

  addMinutes(date: DateValue, count: number): UnixDate {
    return this.add(date, count, 'minutes');
  }

  addDays(date: DateValue, count: number): UnixDate {
    return this.add(date, count, 'days');
  }

  addMonths(date: DateValue, count: number): UnixDate {
    return this.add(date, count, 'months');
  }

  addYears(date: DateValue, count: number): UnixDate {
    return this.add(date, count, 'years');
  }

  subtractMinutes(date: DateValue, count: number): UnixDate {
    return this.subtract(date, count, 'minutes');
  }

  subtractDays(date: DateValue, count: number): UnixDate {
    return this.subtract(date, count, 'days');
  }

  subtractYears(date: DateValue, count: number): UnixDate {
    return this.subtract(date, count, 'years');
  }

  /** The start of the date's day. */
  subtractTime(date?: DateValue): UnixDate {
    return this.adapter.format(this.adapter.parse(date).startOf('day'));
  }

  /** The middle of the date's day: kept so, a day stays the same one in most other time zones. */
  getNoon(date?: DateValue): UnixDate {
    return this.adapter.format(this.adapter.parse(date).startOf('day').hour(NOON));
  }

  getFirstDayOfMonth(date?: DateValue): UnixDate {
    return this.adapter.format(this.adapter.parse(date).startOf('month'));
  }

  /** The last second of the month. */
  getLastDayOfMonth(date?: DateValue): UnixDate {
    return this.adapter.format(this.adapter.parse(date).endOf('month'));
  }

  numberOfDaysInMonth(date?: DateValue): number {
    return this.adapter.parse(date).daysInMonth();
  }

  /** Sets the day of the month; a day beyond the month's end runs on into the next month. */
  addDaysToMonth(date: DateValue, day: number): UnixDate {
    return this.adapter.format(this.adapter.parse(date).date(day));
  }

  /** 0 for January to 11 for December. */
  getMonth(date?: DateValue): number {
    return this.adapter.parse(date).month();
  }

  getYear(date?: DateValue): number {
    return this.adapter.parse(date).year();
  }

  /** 1 for Monday to 7 for Sunday. */
  getIsoDayOfTheWeek(date?: DateValue): number {
    return isoDay(this.adapter.parse(date));
  }

  /**
   * Now, moved to the given weekday: of this week when the date's own weekday doesn't lie behind it,
   * else of the next week. The time of day is the present one, on the device's clock.
   */
  getNextIsoDay(date: DateValue, targetDay: number): UnixDate {
    const now = new LocalTimestampAdapter().parse();
    const weeksAhead = this.getIsoDayOfTheWeek(date) <= targetDay ? 0 : 1;
    return now.add(weeksAhead * DAYS_IN_WEEK + targetDay - isoDay(now), 'day').unix();
  }

  /** On a Friday the next one is a week ahead. */
  getRemainingNumberOfDaysUntilNextFriday(date?: DateValue): number {
    return (FRIDAY + DAYS_IN_WEEK - this.getIsoDayOfTheWeek(date)) % DAYS_IN_WEEK || DAYS_IN_WEEK;
  }

  /** Whole days of 24 hours on the clock from a to b; negative when b is earlier. */
  diff(a: DateValue, b: DateValue): number {
    return this.adapter.parse(b).diff(this.adapter.parse(a), 'day');
  }

  getDaysInBetween(a: DateValue, b: DateValue): number {
    return this.diff(a, b);
  }

  getEarliest(a: DateValue, b: DateValue): UnixDate {
    return this.adapter.normalize(this.isAfter(a, b) ? b : a);
  }

  isSameAsYearMonthDayDashSeparated(date: DateValue, text: string): boolean {
    return this.adapter.parse(date).format('YYYY-MM-DD') === text;
  }

  isSameAsDayMonthYear(a: DateValue, b: DateValue): boolean {
    return this.isSameInDays(a, b);
  }

  isSameInDays(a: DateValue, b: DateValue): boolean {
    return this.startOf('day', a) === this.startOf('day', b);
  }

  isSameInMonths(a: DateValue, b: DateValue): boolean {
    return this.startOf('month', a) === this.startOf('month', b);
  }

  isSameInYears(a: DateValue, b: DateValue): boolean {
    return this.startOf('year', a) === this.startOf('year', b);
  }

  isAfter(a: DateValue, b: DateValue): boolean {
    return this.adapter.parse(a).valueOf() > this.adapter.parse(b).valueOf();
  }

  isAfterInDays(a: DateValue, b: DateValue): boolean {
    return this.startOf('day', a) > this.startOf('day', b);
  }

  isAfterInMonths(a: DateValue, b: DateValue): boolean {
    return this.startOf('month', a) > this.startOf('month', b);
  }

  isBeforeInDays(a: DateValue, b: DateValue): boolean {
    return this.startOf('day', a) < this.startOf('day', b);
  }

  isSameOrAfterInDays(a: DateValue, b: DateValue): boolean {
    return this.startOf('day', a) >= this.startOf('day', b);
  }

  isSameOrAfterTodayInDays(date: DateValue): boolean {
    return this.isSameOrAfterInDays(date, this.adapter.now());
  }

  /** Both ends belong to the interval. */
  isBetweenCloseIntervalInDays(date: DateValue, from: DateValue, to: DateValue): boolean {
    return this.isSameOrAfterInDays(date, from) && this.isSameOrAfterInDays(to, date);
  }

  /** Both ends belong to the interval; seconds don't count. */
  isBetweenCloseIntervalInMinutes(date: DateValue, from: DateValue, to: DateValue): boolean {
    const minute = this.startOf('minute', date);
    return this.startOf('minute', from) <= minute && minute <= this.startOf('minute', to);
  }

  /** Neither end belongs to the interval. */
  isBetweenOpenIntervalInDays(date: DateValue, from: DateValue, to: DateValue): boolean {
    return this.isAfterInDays(date, from) && this.isBeforeInDays(date, to);
  }

  private startOf(unit: CalendarUnit, date: DateValue): number {
    return this.adapter.parse(date).startOf(unit).valueOf();
  }
}
