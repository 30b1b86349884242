import { atomicAction } from '../../../../core/di/atomicAction';
import {
  unixDateFormatter,
  unixDateGenerator,
  unixDateGeneratorUtc,
} from '../../../../core/services/dates/dateServices';
import type { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import type { OptionalDate } from '../../model/calendar';
import type { UnixSeconds } from '../../model/searchRecords';
import { SearchProductType } from '../../model/searchVocabulary';

export const CalendarConstants = { MAX_HOTEL_STAY_IN_DAYS: 30 } as const;

type OnUpdate = (departureDate: UnixSeconds, returnDate: OptionalDate, isSelectingDeparture: boolean) => void;

/** For flights: the return may be missing, and may lie on the day of the departure. */
export const onDateSelectionWithNullableReturnDate = atomicAction(
  function onDateSelectionWithNullableReturnDate(
    tappedDate: UnixSeconds,
    isSelectingDeparture: boolean,
    departureDate: UnixSeconds,
    returnDate: OptionalDate,
    onUpdate: OnUpdate,
    dates: UnixDateGenerator,
  ): void {
    if (isSelectingDeparture) {
      const isReturnPassed = returnDate && dates.isAfterInDays(tappedDate, returnDate);
      onUpdate(tappedDate, isReturnPassed ? null : returnDate, false);
    } else if (dates.isBeforeInDays(tappedDate, departureDate)) {
      onUpdate(tappedDate, null, false);
    } else {
      onUpdate(departureDate, tappedDate, true);
    }
  },
);

/** For stays: the return lies at least one day after the departure. */
export const onDatesSelectionWithAdjustedReturnDate = atomicAction(
  function onDatesSelectionWithAdjustedReturnDate(
    tappedDate: UnixSeconds,
    isSelectingDeparture: boolean,
    departureDate: UnixSeconds,
    returnDate: OptionalDate,
    onUpdate: OnUpdate,
    dates: UnixDateGenerator,
  ): void {
    const nextDay = dates.addDays(tappedDate, 1);
    if (isSelectingDeparture) {
      const isReturnReached = returnDate && dates.isSameOrAfterInDays(tappedDate, returnDate);
      onUpdate(tappedDate, isReturnReached ? nextDay : returnDate, false);
    } else if (dates.isBeforeInDays(tappedDate, departureDate)) {
      onUpdate(tappedDate, nextDay, false);
    } else {
      const isDepartureDay = dates.isSameInDays(tappedDate, departureDate);
      onUpdate(departureDate, isDepartureDay ? nextDay : tappedDate, true);
    }
  },
);

type SelectionRule = typeof onDateSelectionWithNullableReturnDate;

/** Gives the dates after a tap on a day, and which of the two the next tap sets. */
export const onCalendarDaySelected = atomicAction(function onCalendarDaySelected(
  productType: SearchProductType,
  tappedDate: UnixSeconds,
  isSelectingDeparture: boolean,
  departureDate: UnixSeconds,
  returnDate: OptionalDate,
  onUpdate: OnUpdate,
  dates: UnixDateGenerator = unixDateGenerator,
  flightRule: SelectionRule = onDateSelectionWithNullableReturnDate,
  stayRule: SelectionRule = onDatesSelectionWithAdjustedReturnDate,
): void {
  const select = productType === SearchProductType.flight ? flightRule : stayRule;
  select(tappedDate, isSelectingDeparture, departureDate, returnDate, onUpdate, dates);
});

/** Counted between the days as UTC has them: on the device's clock a day may lack an hour, even its first one. */
export function getNights(departureDate: UnixSeconds, returnDate: OptionalDate): number | undefined {
  return returnDate
    ? unixDateGeneratorUtc.getDaysInBetween(
        unixDateFormatter.formatToYearMonthDayWithDash(departureDate),
        unixDateFormatter.formatToYearMonthDayWithDash(returnDate),
      )
    : undefined;
}

export const tooManyDaysSelected = atomicAction(function tooManyDaysSelected(
  departureDate: UnixSeconds,
  returnDate: OptionalDate,
  productType: SearchProductType,
): boolean {
  const isStay = productType === SearchProductType.dp || productType === SearchProductType.hotel;
  return isStay && (getNights(departureDate, returnDate) ?? 0) > CalendarConstants.MAX_HOTEL_STAY_IN_DAYS;
});
