/*
 * Places the months of the calendar at computed heights in a scroll view and draws those that
 * useRecycledMonths hands back. One list of places serves the drawing, the opening position and
 * every later scroll, so months and places must keep the same order. Later scrolls come from the
 * flag in the calendar context or from the arrow keys, and both go through scrollToIndex. Each
 * month gets the trip's dates only if the trip touches it.
 */
import { useEffect, useMemo } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { unixDateGenerator as dates, unixDateFormatter } from '../../../../core/services/dates/dateServices';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { CalendarMonth, OptionalDate } from '../../model/calendar';
import type { UnixSeconds } from '../../model/searchRecords';
import { useCalendarContext } from './CalendarContext';
import { CalendarMonthSection } from './CalendarMonthSection';
import type { CalendarDayProps } from './CalendarMonthSectionDaysScreen';
import { calendarStyles } from './calendarStyles';
import { getDayHeight, getStart, isVisible, layOutMonths } from './monthLayout';
import { useArrowKeys } from './useArrowKeys';
import { useRecycledMonths } from './useRecycledMonths';

const SPACE_AFTER_LAST_MONTH = LayoutDimensions.spacing4x;

type Props = CalendarDayProps & { months: readonly CalendarMonth[]; departureDate: UnixSeconds };

/** The scrolling months. They open where the month of the date that is being chosen is on the screen. */
export function CalendarDatesSection({
  months,
  departureDate,
  returnDate,
  isSelectingDeparture,
  ...sharedProperties
}: Props) {
  const window = useWindowDimensions();
  const isMotionReduced = useReducedMotion();
  const { shouldScrollToSelectedMonth, setShouldScrollToSelectedMonth } = useCalendarContext();

  // Follows the width of the window, so turning the device lays out all months again.
  const dayHeight = getDayHeight(window.width);
  const places = useMemo(() => layOutMonths(months, dayHeight), [months, dayHeight]);
  // Null while a return date is being chosen for the first time; scrollIndex is then -1 and
  // places[scrollIndex] undefined.
  const selectedDate = isSelectingDeparture ? departureDate : returnDate;
  const scrollIndex = getScrollIndex(months, selectedDate);
  const { list, screen, drawnMonths, listProperties } = useRecycledMonths(
    places,
    window.height,
    getStart(places[scrollIndex], window.height),
  );
  // Does nothing for the index -1, which has no place, or for a month that is already visible, so
  // the list doesn't move under the user without need.
  const scrollToIndex = (index: number, animated: boolean) => {
    const month = places[index];
    if (month && !isVisible(month, screen.current)) {
      list.current?.scrollTo({ y: month.top, animated });
    }
  };

  // Runs after each render, so it scrolls with the scrollIndex and places of that same render. The
  // flag is lowered first: left up, it would pull the list back to the selected month after every
  // later render.
  useEffect(() => {
    if (shouldScrollToSelectedMonth) {
      setShouldScrollToSelectedMonth(false);
      scrollToIndex(scrollIndex, !isMotionReduced);
    }
  });

  // The keys start from the departure when there is no return yet, and range from today to the
  // last day of the last month.
  useArrowKeys({
    list,
    startDay: toDay(selectedDate ?? departureDate),
    firstDay: toDay(dates.now()),
    lastDay: toDay(dates.getLastDayOfMonth(months[months.length - 1]?.date)),
    scrollToMonthOf: (day) => scrollToIndex(getScrollIndex(months, dates.subtractTime(day)), false),
  });

  // The months are positioned absolutely and add no height themselves, so the content needs its
  // height spelled out: the end of the last month plus the space after it.
  const lastPlace = places[places.length - 1];
  return (
    <ScrollView
      {...listProperties}
      style={styles.list}
      contentContainerStyle={[
        calendarStyles.width,
        { height: lastPlace ? lastPlace.top + lastPlace.height + SPACE_AFTER_LAST_MONTH : 0 },
      ]}
      showsVerticalScrollIndicator={false}
      testID="CalendarDatesSectionListTestID"
    >
      {drawnMonths.map(({ position, key }) => {
        const month = months[position];
        // A trip from 28 March to 3 April touches March and April. May gets null, null and false
        // before and after a tap, so its memoized section can skip the render.
        const isTouched = month && hasSelectedDays(month, departureDate, returnDate);
        return (
          month && (
            <View key={key} style={[calendarStyles.inset, styles.month, { top: places[position]?.top }]}>
              <CalendarMonthSection
                {...sharedProperties}
                month={month}
                dayHeight={dayHeight}
                // The other months needn't be drawn anew when a date changes.
                departureDate={isTouched ? departureDate : null}
                returnDate={isTouched ? returnDate : null}
                isSelectingDeparture={isTouched && isSelectingDeparture}
              />
            </View>
          )
        );
      })}
    </ScrollView>
  );
}

const toDay = (date: UnixSeconds) => unixDateFormatter.formatToYearMonthDayWithDash(date);

/** -1 when no month contains the date. */
function getScrollIndex(months: readonly CalendarMonth[], selectedDate: OptionalDate): number {
  return selectedDate ? months.findIndex(({ date }) => dates.isSameInMonths(date, selectedDate)) : -1;
}

function hasSelectedDays({ date }: CalendarMonth, departureDate: UnixSeconds, returnDate: OptionalDate) {
  // Without a return date the departure is also the last date, so only its own month counts as
  // touched.
  const lastDate = Math.max(departureDate, returnDate ?? 0);
  return !dates.isAfterInMonths(departureDate, date) && !dates.isAfterInMonths(date, lastDate);
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  month: { position: 'absolute', right: 0, left: 0 },
});
