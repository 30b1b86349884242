/*
 * Draws the background of one day according to its status: a piece of the band, a full circle or
 * nothing. Each piece starts out filling its whole cell, so the pieces of neighbouring days meet.
 * The ends of a trip are then pulled in towards the number, and the corners are chosen by whether
 * the trip or merely the row ends there.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { CalendarDayBackgroundStatus } from './calendarDayStatus';

/**
 * The large radius marks an end of the trip, the small one a place where the band breaks off and
 * goes on in another row.
 */
const LARGE_RADIUS = 24;
const SMALL_RADIUS = 4;

type Props = { status: CalendarDayBackgroundStatus; size: number };

/** The day's part of the band over the chosen days. Its round ends lie around the number, however wide the column. */
export function DayHighlight({ status, size }: Props) {
  // Replaces the left edge of the band, so it must come after styles.band. In a column 60 wide
  // with a size of 48 the edge lies at 30 - 24 = 6, and the band runs on to the right edge.
  const fromCenter: ViewStyle = { left: '50%', marginLeft: -size / 2 };
  const toCenter: ViewStyle = { right: '50%', marginRight: -size / 2 };
  switch (status) {
    case CalendarDayBackgroundStatus.departure:
      return <View style={[styles.band, styles.start, fromCenter]} />;
    // Round at the left as the start of the trip, slightly rounded at the right, where the row
    // ends.
    case CalendarDayBackgroundStatus.departureEndOfLine:
      return <View style={[styles.band, styles.start, styles.breakAtEnd, fromCenter]} />;
    case CalendarDayBackgroundStatus.inBetweenStartOfLine:
      return <View style={[styles.band, styles.breakAtStart]} />;
    case CalendarDayBackgroundStatus.inBetween:
      return <View style={styles.band} />;
    case CalendarDayBackgroundStatus.inBetweenEndOfLine:
      return <View style={[styles.band, styles.breakAtEnd]} />;
    case CalendarDayBackgroundStatus.return:
      return <View style={[styles.band, styles.end, toCenter]} />;
    case CalendarDayBackgroundStatus.returnStartOfLine:
      return <View style={[styles.band, styles.end, styles.breakAtStart, toCenter]} />;
    case CalendarDayBackgroundStatus.departureOnly:
      // Both edges are pulled in, which leaves a width of exactly size around the middle of the
      // column.
      return <View style={[styles.band, styles.circle, fromCenter, toCenter]} />;
    case CalendarDayBackgroundStatus.sameDay:
      return (
        <View style={[styles.band, styles.circle, fromCenter, toCenter]}>
          <View style={styles.ring} />
        </View>
      );
    // A day outside the trip has no highlight.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  band: { ...StyleSheet.absoluteFill, backgroundColor: Color.primary20 },
  start: { borderTopLeftRadius: LARGE_RADIUS, borderBottomLeftRadius: LARGE_RADIUS },
  end: { borderTopRightRadius: LARGE_RADIUS, borderBottomRightRadius: LARGE_RADIUS },
  breakAtStart: { borderTopLeftRadius: SMALL_RADIUS, borderBottomLeftRadius: SMALL_RADIUS },
  breakAtEnd: { borderTopRightRadius: SMALL_RADIUS, borderBottomRightRadius: SMALL_RADIUS },
  circle: { borderRadius: LARGE_RADIUS },
  ring: {
    flex: 1,
    margin: LayoutDimensions.spacing,
    borderRadius: LARGE_RADIUS,
    borderWidth: 2,
    borderColor: Color.gray0,
  },
});
