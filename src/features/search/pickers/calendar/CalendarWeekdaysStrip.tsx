/*
 * Draws a row with the initials of the weekdays and a divider below it. The row takes its width,
 * inset and direction from calendarStyles, as the months do, so that each initial stands over its
 * column of days.
 */
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { ListDivider } from '../../../../ui/components/lists/ListDivider';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { calendarStyles } from './calendarStyles';

/**
 * Monday comes first, and the order must match that of the days in a week of the calendar, as
 * nothing else ties an initial to its column.
 */
const weekdays: readonly TranslationKey[] = [
  'monday.initial',
  'tuesday.initial',
  'wednesday.initial',
  'thursday.initial',
  'friday.initial',
  'saturday.initial',
  'sunday.initial',
];

/** Stays above the months while they scroll. Each day names its weekday itself, so screen readers skip the strip. */
export function CalendarWeekdaysStrip() {
  // Two properties hide the strip because importantForAccessibility works on Android only.
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants">
      <View style={[calendarStyles.width, calendarStyles.inset, calendarStyles.row, styles.strip]}>
        {weekdays.map((weekday) => (
          <CalendarWeekday key={weekday} initial={getLocalizedValueFor(weekday)} />
        ))}
      </View>
      <ListDivider />
    </View>
  );
}

/**
 * The key of the parent is the translation key, not the initial, since initials can repeat:
 * Tuesday and Thursday share one in English.
 */
function CalendarWeekday({ initial }: { initial: string }) {
  return <Text style={styles.weekday}>{initial}</Text>;
}

/**
 * Equal flex gives each initial a seventh of the row.
 */
const styles = StyleSheet.create({
  strip: { paddingVertical: LayoutDimensions.spacing2x },
  weekday: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, FontAlignment.center, Color.gray400),
    flex: 1,
  },
});
