import { StyleSheet, type ViewStyle } from 'react-native';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { CalendarDayBackgroundStatus, CalendarDayTextStatus } from './calendarDayStatus';

const LARGE_RADIUS = 24;
const SMALL_RADIUS = 4;

export const getDayTextStyle = (status: CalendarDayTextStatus, isEndOfTrip: boolean) => [
  styles.number,
  textStyles[status],
  isEndOfTrip && styles.endOfTrip,
];

/** The day's part of the band over the chosen days. Its round ends lie around the number, however wide the column. */
export function getBackgroundStyle(status: CalendarDayBackgroundStatus, size: number): ViewStyle[] {
  const fromCenter: ViewStyle = { left: '50%', marginLeft: -size / 2 };
  const toCenter: ViewStyle = { right: '50%', marginRight: -size / 2 };
  switch (status) {
    case CalendarDayBackgroundStatus.default:
      return [];
    case CalendarDayBackgroundStatus.departure:
      return [styles.band, styles.start, fromCenter];
    case CalendarDayBackgroundStatus.departureEndOfLine:
      return [styles.band, styles.start, styles.breakAtEnd, fromCenter];
    case CalendarDayBackgroundStatus.inBetweenStartOfLine:
      return [styles.band, styles.breakAtStart];
    case CalendarDayBackgroundStatus.inBetween:
      return [styles.band];
    case CalendarDayBackgroundStatus.inBetweenEndOfLine:
      return [styles.band, styles.breakAtEnd];
    case CalendarDayBackgroundStatus.return:
      return [styles.band, styles.end, toCenter];
    case CalendarDayBackgroundStatus.returnStartOfLine:
      return [styles.band, styles.end, styles.breakAtStart, toCenter];
    case CalendarDayBackgroundStatus.departureOnly:
    case CalendarDayBackgroundStatus.sameDay:
      return [styles.band, styles.circle, fromCenter, toCenter];
  }
}

const { ubuntuRegular, ubuntuBold } = FontFamily;

const styles = StyleSheet.create({
  number: generateFontStyleWith(ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
  endOfTrip: generateFontStyleWith(ubuntuBold, FontType.body1, FontAlignment.center, Color.primary400),
  band: { ...StyleSheet.absoluteFill, backgroundColor: Color.primary20 },
  start: { borderTopLeftRadius: LARGE_RADIUS, borderBottomLeftRadius: LARGE_RADIUS },
  end: { borderTopRightRadius: LARGE_RADIUS, borderBottomRightRadius: LARGE_RADIUS },
  breakAtStart: { borderTopLeftRadius: SMALL_RADIUS, borderBottomLeftRadius: SMALL_RADIUS },
  breakAtEnd: { borderTopRightRadius: SMALL_RADIUS, borderBottomRightRadius: SMALL_RADIUS },
  circle: { borderRadius: LARGE_RADIUS },
});

const textStyles = StyleSheet.create({
  [CalendarDayTextStatus.active]: { color: Color.gray800 },
  [CalendarDayTextStatus.inactive]: { color: Color.gray200 },
  [CalendarDayTextStatus.selected]: { color: Color.primary400 },
});
