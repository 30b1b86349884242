import { memo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { DateFormat } from '../../../../core/services/dates/dateFormat';
import { dayjs, formatDate } from '../../../../core/services/dates/dateLibrary';
import { languageDateFormatAdapter, unixDateFormatter } from '../../../../core/services/dates/dateServices';
import { PressableWithFeedback } from '../../../../ui/components/buttons/PressableWithFeedback';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { CalendarDay } from '../../model/calendar';
import { CalendarDayBackgroundStatus, CalendarDayTextStatus } from './calendarDayStatus';
import { DayHighlight } from './DayHighlight';

type Props = {
  day: CalendarDay;
  /** The parts of the day's status. Given one by one, a day is drawn anew only when it looks different. */
  textStatus: CalendarDayTextStatus;
  backgroundStatus: CalendarDayBackgroundStatus;
  height: number;
  /** What the traveller does on this day, when it is an end of the trip. */
  note?: string;
  onPress: (day: CalendarDay) => void;
};

export const CalendarMonthSectionDaysScreen = memo(function CalendarMonthSectionDaysScreen({
  day,
  textStatus,
  backgroundStatus,
  height,
  note,
  onPress,
}: Props) {
  if (day.date === null) {
    return <View style={styles.day} />;
  }
  const id = unixDateFormatter.formatToYearMonthDayWithDash(day.date);
  const label = getDayLabel(day.date);
  return (
    <PressableWithFeedback
      id={id}
      testID={id}
      aria-label={note ? `${label}, ${note}` : label}
      disabled={textStatus === CalendarDayTextStatus.inactive}
      tabIndex={TAB_INDEX}
      style={[styles.day, { height }]}
      onPress={() => onPress(day)}
    >
      {backgroundStatus !== CalendarDayBackgroundStatus.default && (
        <DayHighlight status={backgroundStatus} size={height} />
      )}
      <Text style={[styles.number, textStyles[textStatus], isEndOfTrip(backgroundStatus) && styles.end]}>
        {unixDateFormatter.formatToDay(day.date)}
      </Text>
    </PressableWithFeedback>
  );
});

// In browsers the arrow keys lead from day to day, and Tab leaves the calendar.
const TAB_INDEX = Platform.OS === 'web' ? -1 : undefined;

function getDayLabel(date: number): string {
  return formatDate(
    dayjs(date * 1000),
    `${languageDateFormatAdapter.adapt(DateFormat.LongDayDateMonth)} YYYY`,
  );
}

function isEndOfTrip(status: CalendarDayBackgroundStatus): boolean {
  switch (status) {
    case CalendarDayBackgroundStatus.default:
    case CalendarDayBackgroundStatus.inBetweenStartOfLine:
    case CalendarDayBackgroundStatus.inBetween:
    case CalendarDayBackgroundStatus.inBetweenEndOfLine:
      return false;
    default:
      return true;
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
