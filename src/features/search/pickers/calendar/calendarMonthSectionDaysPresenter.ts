import type { CalendarDay, OptionalDate } from '../../model/calendar';
import type { CalendarDayStatus } from './calendarDayStatus';
import type { ProductSearchCalendarDaySelectionComparator } from './productSearchCalendarDaySelectionComparator';
import type { ProductSearchCalendarDayStatusUpdater } from './productSearchCalendarDayStatusUpdater';

type CalendarDayView = { show(status: CalendarDayStatus): void };

/** Knows the rules for the cell of one day: how it looks, and when it has to be drawn anew. */
export class CalendarMonthSectionDaysPresenter {
  constructor(
    private readonly view: CalendarDayView,
    private readonly statusUpdater: ProductSearchCalendarDayStatusUpdater,
    private readonly selectionComparator: ProductSearchCalendarDaySelectionComparator,
  ) {}

  onStatusChange(
    { date, weekdayIndex }: CalendarDay,
    departureDate: OptionalDate,
    returnDate: OptionalDate,
  ): void {
    this.view.show(this.statusUpdater.getStatus(date, weekdayIndex, departureDate, returnDate));
  }

  /** Which of the two dates is being chosen doesn't show on the days. */
  onUpdate(
    day: CalendarDay,
    departureDate: OptionalDate,
    returnDate: OptionalDate,
    _isSelectingDeparture: boolean,
    nextDay: CalendarDay,
    nextDepartureDate: OptionalDate,
    nextReturnDate: OptionalDate,
  ): boolean {
    return this.selectionComparator.isDayAffectedByTheCurrentOrPreviousSelection(
      day,
      departureDate,
      returnDate,
      nextDay,
      nextDepartureDate,
      nextReturnDate,
    );
  }
}
