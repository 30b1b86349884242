/*
 * Draws one cell of the calendar: a blank, or a pressable day with its number, highlight and
 * spoken label. When props change, shouldComponentUpdate first compares the day, height and
 * handler, then lets the presenter judge whether the old or the new trip affects the day. When the
 * cell is drawn, the presenter puts the day's look into this.status, and render reads it from
 * there right afterwards. The look then decides the label, the component that draws the day and
 * whether it can be pressed.
 */
import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { DateFormat } from '../../../../core/services/dates/dateFormat';
import { dayjs, formatDate } from '../../../../core/services/dates/dateLibrary';
import {
  languageDateFormatAdapter,
  unixDateFormatter,
  unixDateGenerator,
} from '../../../../core/services/dates/dateServices';
import { PressableWithFeedback } from '../../../../ui/components/buttons/PressableWithFeedback';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { CalendarDay, OptionalDate } from '../../model/calendar';
import type { UnixSeconds } from '../../model/searchRecords';
import {
  CalendarDayBackgroundStatus,
  type CalendarDayStatus,
  CalendarDayTextStatus,
} from './calendarDayStatus';
import { CalendarMonthSectionDaysPresenter } from './calendarMonthSectionDaysPresenter';
import { DefaultDay } from './DefaultDay';
import { ProductSearchCalendarDayDateComparator } from './productSearchCalendarDayDateComparator';
import { ProductSearchCalendarDaySelectionComparator } from './productSearchCalendarDaySelectionComparator';
import { ProductSearchCalendarDayStatusUpdater } from './productSearchCalendarDayStatusUpdater';
import { SameDepartureReturnDay } from './SameDepartureReturnDay';

export type CalendarDayProps = {
  /**
   * Null also for a month that the trip doesn't touch.
   */
  departureDate: OptionalDate;
  returnDate: OptionalDate;
  /**
   * Plays no part in drawing a day; it only goes to the presenter's check for changes.
   */
  isSelectingDeparture: boolean;
  /** What the product calls the two dates. */
  departureTitle: string;
  returnTitle: string;
  onPress: (day: CalendarDay) => void;
};

type Props = CalendarDayProps & { day: CalendarDay; height: number };

/**
 * Built once for the module and shared by all cells, as is the selection comparator.
 */
const statusUpdater = new ProductSearchCalendarDayStatusUpdater(
  unixDateGenerator,
  new ProductSearchCalendarDayDateComparator(unixDateGenerator),
);
const selectionComparator = new ProductSearchCalendarDaySelectionComparator(unixDateGenerator);

/** A tap redraws only the days of the old and of the new trip, not the hundreds around them. */
export class CalendarMonthSectionDaysScreen extends Component<Props> {
  /**
   * Only a starting value: render has the presenter replace it before reading it.
   */
  private status: CalendarDayStatus = {
    text: CalendarDayTextStatus.inactive,
    background: CalendarDayBackgroundStatus.default,
  };
  private readonly presenter = new CalendarMonthSectionDaysPresenter(
    // Asked while the day is being drawn, it needn't draw it again.
    { show: (status) => (this.status = status) },
    statusUpdater,
    selectionComparator,
  );

  /**
   * The comparisons by identity come first, and the presenter is asked only if none of them finds
   * a change. The handler must stay the same function between renders, or each tap would redraw
   * all the days.
   */
  override shouldComponentUpdate(next: Props): boolean {
    const { day, departureDate, returnDate, isSelectingDeparture, height, onPress } = this.props;
    return (
      // A month that leaves the screen lends its days to the next one.
      day !== next.day ||
      height !== next.height ||
      onPress !== next.onPress ||
      this.presenter.onUpdate(
        day,
        departureDate,
        returnDate,
        isSelectingDeparture,
        next.day,
        next.departureDate,
        next.returnDate,
      )
    );
  }

  override render() {
    const { day, departureDate, returnDate, departureTitle, returnTitle, height, onPress } = this.props;
    // A blank keeps its column through flex: 1, so the days beside it stay under their weekdays.
    // It has to leave here, as everything below needs a date.
    if (day.date === null) {
      return <View style={styles.day} />;
    }
    // Must come before this.status is read; otherwise the cell would show the look of its previous
    // drawing.
    this.presenter.onStatusChange(day, departureDate, returnDate);
    const { text, background } = this.status;
    // The same format in which CalendarDatesSection hands its days to useArrowKeys, so the two
    // should change together.
    const id = getTestIDForE2E(day.date);
    // Serves twice: its titles are added to the spoken label, and an empty list means that the day
    // is no end of the trip.
    const endsOfTrip = getEndsOfTrip(background, departureTitle, returnTitle);
    const Day = background === CalendarDayBackgroundStatus.sameDay ? SameDepartureReturnDay : DefaultDay;
    return (
      <PressableWithFeedback
        id={id}
        testID={id}
        aria-label={[getDayLabel(day.date), ...endsOfTrip].join(', ')}
        disabled={dateShouldBeDisabled(text)}
        tabIndex={TAB_INDEX}
        style={[styles.day, { height }]}
        onPress={() => onPress(day)}
      >
        <Day
          number={unixDateFormatter.formatToDay(day.date)}
          status={this.status}
          isEndOfTrip={endsOfTrip.length > 0}
          size={height}
        />
      </PressableWithFeedback>
    );
  }
}

// In browsers the arrow keys lead from day to day, and Tab leaves the calendar.
const TAB_INDEX = Platform.OS === 'web' ? -1 : undefined;

const getTestIDForE2E = (date: UnixSeconds) => unixDateFormatter.formatToYearMonthDayWithDash(date);

/**
 * Goes by the look, not by the date: a departure that lies in the past is selected rather than
 * inactive, so it can still be pressed.
 */
const dateShouldBeDisabled = (status: CalendarDayTextStatus) => status === CalendarDayTextStatus.inactive;

function getDayLabel(date: UnixSeconds): string {
  // The dates are in seconds, while dayjs takes milliseconds.
  return formatDate(
    dayjs(date * 1000),
    `${languageDateFormatAdapter.adapt(DateFormat.LongDayDateMonth)} YYYY`,
  );
}

/** What begins or ends on a day of this look. */
function getEndsOfTrip(
  status: CalendarDayBackgroundStatus,
  departureTitle: string,
  returnTitle: string,
): string[] {
  // A trip of one day yields both titles, so its label holds the date, the departure title and the
  // return title. A day in between falls to the default and is read out with its date alone.
  switch (status) {
    case CalendarDayBackgroundStatus.departureOnly:
    case CalendarDayBackgroundStatus.departure:
    case CalendarDayBackgroundStatus.departureEndOfLine:
      return [departureTitle];
    case CalendarDayBackgroundStatus.return:
    case CalendarDayBackgroundStatus.returnStartOfLine:
      return [returnTitle];
    case CalendarDayBackgroundStatus.sameDay:
      return [departureTitle, returnTitle];
    default:
      return [];
  }
}

/**
 * flex: 1 gives the cells of a week equal widths.
 */
const styles = StyleSheet.create({
  // Round, as the ring around the day with the focus follows it.
  day: { flex: 1, justifyContent: 'center', borderRadius: LayoutDimensions.spacing6x },
});
