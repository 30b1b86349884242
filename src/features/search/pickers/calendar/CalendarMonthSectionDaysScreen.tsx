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
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { CalendarDay, OptionalDate } from '../../model/calendar';
import {
  CalendarDayBackgroundStatus,
  type CalendarDayStatus,
  CalendarDayTextStatus,
} from './calendarDayStatus';
import { CalendarMonthSectionDaysPresenter } from './calendarMonthSectionDaysPresenter';
import { DayHighlight } from './DayHighlight';
import { ProductSearchCalendarDayDateComparator } from './productSearchCalendarDayDateComparator';
import { ProductSearchCalendarDaySelectionComparator } from './productSearchCalendarDaySelectionComparator';
import { ProductSearchCalendarDayStatusUpdater } from './productSearchCalendarDayStatusUpdater';

export type CalendarDayProps = {
  departureDate: OptionalDate;
  returnDate: OptionalDate;
  isSelectingDeparture: boolean;
  /** What the product calls the two dates. */
  departureTitle: string;
  returnTitle: string;
  onPress: (day: CalendarDay) => void;
};

type Props = CalendarDayProps & { day: CalendarDay; height: number };

const statusUpdater = new ProductSearchCalendarDayStatusUpdater(
  unixDateGenerator,
  new ProductSearchCalendarDayDateComparator(unixDateGenerator),
);
const selectionComparator = new ProductSearchCalendarDaySelectionComparator(unixDateGenerator);

/** A tap redraws only the days of the old and of the new trip, not the hundreds around them. */
export class CalendarMonthSectionDaysScreen extends Component<Props> {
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
    if (day.date === null) {
      return <View style={styles.day} />;
    }
    this.presenter.onStatusChange(day, departureDate, returnDate);
    const { text, background } = this.status;
    const id = unixDateFormatter.formatToYearMonthDayWithDash(day.date);
    const endsOfTrip = getEndsOfTrip(background, departureTitle, returnTitle);
    return (
      <PressableWithFeedback
        id={id}
        testID={id}
        aria-label={[getDayLabel(day.date), ...endsOfTrip].join(', ')}
        disabled={text === CalendarDayTextStatus.inactive}
        tabIndex={TAB_INDEX}
        style={[styles.day, { height }]}
        onPress={() => onPress(day)}
      >
        {background !== CalendarDayBackgroundStatus.default && (
          <DayHighlight status={background} size={height} />
        )}
        <Text style={[styles.number, textStyles[text], endsOfTrip.length > 0 && styles.end]}>
          {unixDateFormatter.formatToDay(day.date)}
        </Text>
      </PressableWithFeedback>
    );
  }
}

// In browsers the arrow keys lead from day to day, and Tab leaves the calendar.
const TAB_INDEX = Platform.OS === 'web' ? -1 : undefined;

function getDayLabel(date: number): string {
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

const styles = StyleSheet.create({
  // Round, as the ring around the day with the focus follows it.
  day: { flex: 1, justifyContent: 'center', borderRadius: LayoutDimensions.spacing6x },
  number: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body1,
    FontAlignment.center,
    Color.gray800,
  ),
  end: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body1, FontAlignment.center, Color.primary400),
});

const textStyles = StyleSheet.create({
  [CalendarDayTextStatus.active]: { color: Color.gray800 },
  [CalendarDayTextStatus.inactive]: { color: Color.gray200 },
  [CalendarDayTextStatus.selected]: { color: Color.primary400 },
});
