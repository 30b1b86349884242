import { StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { Device } from '../../tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Picture } from '../images/Picture';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import type { ChipWithIconProps } from './chipWithIcon';
import { chipWithIconStyles } from './chipWithIconStyles';

export function RoundChipWithIcon({
  title,
  image,
  selected,
  disabled,
  onPress,
  style,
  testID,
}: ChipWithIconProps) {
  const dimmed = disabled && chipWithIconStyles.disabled;
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={selected}
      disabled={disabled}
      style={[chipWithIconStyles.chip, styles.chip, style]}
      testID={testID}
      onPress={onPress}
    >
      <View style={[styles.circle, selected && chipWithIconStyles.selected]}>
        <Picture
          source={image}
          size={24}
          color={selected ? Color.primary400 : Color.gray800}
          style={dimmed}
        />
      </View>
      {/* Two lines would cut the number off: "Solo pernottamento (280)". */}
      <Text
        numberOfLines={3}
        style={[
          styles.title,
          WIDE_WORD.test(title) && styles.wideTitle,
          LONG_WORD.test(title) && styles.smallTitle,
          LONGEST_WORD.test(title) && Device.hasWidthMinorOrEqualTo360() && styles.smallestTitle,
          selected && chipWithIconStyles.selectedTitle,
          dimmed,
        ]}
      >
        {title}
      </Text>
    </Touchable>
  );
}

/** On small phones "Halbpension" needs the gaps between the chips. Other titles leave them free, to stay apart. */
const WIDE_WORD = /[^\s-]{11}/;
/** It is wider than a chip and would break anywhere: "pernottament-o", "Übernachtun-g". */
const LONG_WORD = /[^\s-]{12}/;
/** On small phones that isn't enough for "pernottamento". */
const LONGEST_WORD = /[^\s-]{13}/;

const styles = StyleSheet.create({
  chip: {
    marginTop: LayoutDimensions.spacing2x,
  },
  circle: {
    marginBottom: LayoutDimensions.spacing2x,
    padding: LayoutDimensions.spacing2x,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: Color.gray100,
  },
  title: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.title3,
    FontAlignment.center,
    Color.gray800,
  ),
  wideTitle: { marginHorizontal: -LayoutDimensions.spacing, maxWidth: '110%' },
  smallTitle: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.center,
    Color.gray800,
  ),
  smallestTitle: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body3,
    FontAlignment.center,
    Color.gray800,
  ),
});
