import type { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import type { CalendarDay, OptionalDate } from '../../model/calendar';

/** Finds the few days that a change of the dates concerns: those of the old and those of the new trip. */
export class ProductSearchCalendarDaySelectionComparator {
  constructor(private readonly dates: UnixDateGenerator) {}

  isDayAffectedByTheCurrentOrPreviousSelection(
    day: CalendarDay,
    departureDate: OptionalDate,
    returnDate: OptionalDate,
    nextDay: CalendarDay,
    nextDepartureDate: OptionalDate,
    nextReturnDate: OptionalDate,
  ): boolean {
    return (
      (departureDate !== nextDepartureDate || returnDate !== nextReturnDate) &&
      (this.isInTrip(day, departureDate, returnDate) ||
        this.isInTrip(nextDay, nextDepartureDate, nextReturnDate))
    );
  }

  private isInTrip({ date }: CalendarDay, departureDate: OptionalDate, returnDate: OptionalDate): boolean {
    if (!date || !departureDate) {
      return false;
    }
    const otherEnd = returnDate || departureDate;
    return this.dates.isBetweenCloseIntervalInDays(
      date,
      Math.min(departureDate, otherEnd),
      Math.max(departureDate, otherEnd),
    );
  }
}
