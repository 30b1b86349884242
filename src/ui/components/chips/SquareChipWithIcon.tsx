import { StyleSheet } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Picture } from '../images/Picture';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { ChipWithIconConstants, type ChipWithIconProps } from './chipWithIcon';
import { chipWithIconStyles } from './chipWithIconStyles';

export function SquareChipWithIcon({
  title,
  image,
  selected,
  disabled,
  onPress,
  error = false,
  style,
  testID,
}: ChipWithIconProps) {
  const dimmed = disabled && chipWithIconStyles.disabled;
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={selected}
      disabled={disabled}
      style={[
        chipWithIconStyles.chip,
        styles.frame,
        error && styles.error,
        selected && chipWithIconStyles.selected,
        style,
      ]}
      testID={testID}
      onPress={onPress}
    >
      <Picture source={image} size={24} color={selected ? Color.primary400 : Color.gray400} style={dimmed} />
      <Text numberOfLines={2} style={[styles.title, selected && chipWithIconStyles.selectedTitle, dimmed]}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: {
    height: ChipWithIconConstants.ITEMS_HEIGHT,
    marginTop: LayoutDimensions.spacing3x,
    paddingHorizontal: LayoutDimensions.spacing,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Color.gray50,
  },
  error: {
    borderColor: Color.danger400,
  },
  title: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray400),
});
