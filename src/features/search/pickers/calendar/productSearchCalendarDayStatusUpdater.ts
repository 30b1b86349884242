import type { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import type { OptionalDate } from '../../model/calendar';
import {
  CalendarDayBackgroundStatus,
  type CalendarDayStatus,
  CalendarDayTextStatus,
} from './calendarDayStatus';
import type { ProductSearchCalendarDayDateComparator } from './productSearchCalendarDayDateComparator';

/** Tells how a day of the calendar looks while these dates are chosen. */
export class ProductSearchCalendarDayStatusUpdater {
  constructor(
    private readonly dates: UnixDateGenerator,
    private readonly comparator: ProductSearchCalendarDayDateComparator,
  ) {}

  getStatus(
    date: OptionalDate,
    weekdayIndex: number | null,
    departureDate: OptionalDate,
    returnDate: OptionalDate,
  ): CalendarDayStatus {
    return {
      text: this.getTextStatus(date, departureDate, returnDate),
      background: this.getBackgroundStatus(date, weekdayIndex, departureDate, returnDate),
    };
  }

  getTextStatus(
    date: OptionalDate,
    departureDate: OptionalDate,
    returnDate: OptionalDate,
  ): CalendarDayTextStatus {
    if (
      this.comparator.isInBetweenDay(date, departureDate, returnDate) ||
      this.comparator.isDepartureDay(date, departureDate) ||
      this.comparator.isReturnDay(date, returnDate)
    ) {
      return CalendarDayTextStatus.selected;
    }
    return date !== null && this.dates.isSameOrAfterTodayInDays(date)
      ? CalendarDayTextStatus.active
      : CalendarDayTextStatus.inactive;
  }

  getBackgroundStatus(
    date: OptionalDate,
    weekdayIndex: number | null,
    departureDate: OptionalDate,
    returnDate: OptionalDate,
  ): CalendarDayBackgroundStatus {
    const isFirst = this.comparator.isTheFirstDayOfTheRow(weekdayIndex);
    const isLast = this.comparator.isTheLastDayOfTheRow(weekdayIndex);
    if (this.comparator.isSameDayDepartureReturn(date, departureDate, returnDate)) {
      return CalendarDayBackgroundStatus.sameDay;
    }
    if (this.comparator.isDepartureDayWithReturn(date, departureDate, returnDate)) {
      return isLast ? CalendarDayBackgroundStatus.departureEndOfLine : CalendarDayBackgroundStatus.departure;
    }
    if (this.comparator.isInBetweenDay(date, departureDate, returnDate)) {
      if (isFirst) {
        return CalendarDayBackgroundStatus.inBetweenStartOfLine;
      }
      return isLast ? CalendarDayBackgroundStatus.inBetweenEndOfLine : CalendarDayBackgroundStatus.inBetween;
    }
    if (this.comparator.isReturnDay(date, returnDate)) {
      return isFirst ? CalendarDayBackgroundStatus.returnStartOfLine : CalendarDayBackgroundStatus.return;
    }
    return this.comparator.isDepartureDay(date, departureDate)
      ? CalendarDayBackgroundStatus.departureOnly
      : CalendarDayBackgroundStatus.default;
  }
}
