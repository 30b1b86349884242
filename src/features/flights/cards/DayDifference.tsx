import { StyleSheet } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Stands beside a time of arrival: "+1" when it lies on the next day. */
export function DayDifference({ days, testID }: { days?: string; testID: string }) {
  return days ? (
    <Text style={styles.days} testID={testID}>
      {days}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  days: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.caption, FontAlignment.left, Color.gray800),
    marginLeft: LayoutDimensions.spacingHalf,
  },
});
