import type { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import type { OptionalDate } from '../../model/calendar';
import type { UnixSeconds } from '../../model/searchRecords';

/** Places a day among the chosen dates, by calendar day. A blank day is nowhere. */
export class ProductSearchCalendarDayDateComparator {
  static readonly FIRST_DAY_OF_THE_WEEK_INDEX = 1;
  static readonly LAST_DAY_OF_THE_WEEK_INDEX = 7;

  constructor(private readonly dates: UnixDateGenerator) {}

  isDepartureDay(date: OptionalDate, departureDate: OptionalDate): boolean {
    return this.isSameDay(date, departureDate);
  }

  isDepartureDayWithReturn(
    date: OptionalDate,
    departureDate: OptionalDate,
    returnDate: OptionalDate,
  ): boolean {
    return this.isReturnDateSelected(returnDate) && this.isDepartureDay(date, departureDate);
  }

  isSameDayDepartureReturn(
    date: OptionalDate,
    departureDate: OptionalDate,
    returnDate: OptionalDate,
  ): boolean {
    return this.isDepartureDay(date, departureDate) && this.isReturnDay(date, returnDate);
  }

  isInBetweenDay(date: OptionalDate, departureDate: OptionalDate, returnDate: OptionalDate): boolean {
    return (
      isDate(date) &&
      isDate(departureDate) &&
      isDate(returnDate) &&
      this.dates.isBetweenOpenIntervalInDays(date, departureDate, returnDate)
    );
  }

  isReturnDay(date: OptionalDate, returnDate: OptionalDate): boolean {
    return this.isSameDay(date, returnDate);
  }

  isReturnDateSelected(returnDate: OptionalDate): boolean {
    return isDate(returnDate);
  }

  isTheFirstDayOfTheRow(weekdayIndex: number | null): boolean {
    return weekdayIndex === ProductSearchCalendarDayDateComparator.FIRST_DAY_OF_THE_WEEK_INDEX;
  }

  isTheLastDayOfTheRow(weekdayIndex: number | null): boolean {
    return weekdayIndex === ProductSearchCalendarDayDateComparator.LAST_DAY_OF_THE_WEEK_INDEX;
  }

  private isSameDay(date: OptionalDate, other: OptionalDate): boolean {
    return isDate(date) && isDate(other) && this.dates.isSameInDays(date, other);
  }
}

/** 0 stands for no date too. */
const isDate = (date: OptionalDate): date is UnixSeconds => Boolean(date);
