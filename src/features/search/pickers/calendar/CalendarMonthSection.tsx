/*
 * Draws one month: a heading with its name and year, then a row for each week with a cell for each
 * day. The section is memoized and passes the trip's dates and the press handler straight down to
 * the cells. Rows and cells are keyed by position, so when the section is given another month,
 * React keeps the cells and only changes their props.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { unixDateGenerator } from '../../../../core/services/dates/dateServices';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { CalendarMonth } from '../../model/calendar';
import { type CalendarDayProps, CalendarMonthSectionDaysScreen } from './CalendarMonthSectionDaysScreen';
import { calendarStyles } from './calendarStyles';
import { MONTH_HEADER_HEIGHT, WEEK_GAP } from './monthLayout';

type Props = CalendarDayProps & { month: CalendarMonth; dayHeight: number };

/**
 * The props are compared shallowly, so an onPress or month created anew on each render of the
 * parent would defeat the memo.
 */
export const CalendarMonthSection = memo(function CalendarMonthSection({
  month,
  dayHeight,
  ...dayProperties
}: Props) {
  return (
    <View>
      <CalendarMonthSectionMonthHeader month={month} />
      {month.weeks.map(({ days }, week) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a month that leaves the screen lends its days to the next one
        <View key={week} style={[calendarStyles.row, styles.week]}>
          {days.map((day, weekday) => (
            <CalendarMonthSectionDaysScreen
              // biome-ignore lint/suspicious/noArrayIndexKey: as above
              key={weekday}
              {...dayProperties}
              day={day}
              height={dayHeight}
            />
          ))}
        </View>
      ))}
    </View>
  );
});

/**
 * The order matters: getMonth's result is used as the index, so January is 0 and March is 2.
 */
const monthNames: readonly TranslationKey[] = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
];

function CalendarMonthSectionMonthHeader({ month: { date } }: { month: CalendarMonth }) {
  // The empty key is used only for an index outside 0 to 11.
  const name = getLocalizedValueFor(monthNames[unixDateGenerator.getMonth(date)] ?? '');
  return (
    <Text role="heading" style={styles.name}>
      {`${name} ${unixDateGenerator.getYear(date)}`}
    </Text>
  );
}

/**
 * The header height and the gap come from monthLayout, the module that also places the months. A
 * height changed only here would make a month longer or shorter than the place it was given.
 */
const styles = StyleSheet.create({
  week: { marginBottom: WEEK_GAP },
  name: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
    height: MONTH_HEADER_HEIGHT,
    paddingTop: LayoutDimensions.spacing6x,
    paddingLeft: LayoutDimensions.spacing2x,
  },
});
