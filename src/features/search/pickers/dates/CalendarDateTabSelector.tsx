import { StyleSheet, View } from 'react-native';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

const BAR_HEIGHT = 3;

type Props = {
  /** What the date stands for, as screen readers say it. */
  title: string;
  text: string;
  isSelected: boolean;
  /** The text only invites to choose a date. */
  isPlaceholder?: boolean;
  testID: string;
  onPress: () => void;
};

export function CalendarDateTabSelector({
  title,
  text,
  isSelected,
  isPlaceholder = false,
  testID,
  onPress,
}: Props) {
  return (
    <Touchable
      accessibilityRole="tab"
      aria-label={isPlaceholder ? text : `${title}, ${text}`}
      aria-selected={isSelected}
      style={styles.tab}
      testID={`${testID}CalendarDateTabSelectorButton`}
      onPress={onPress}
    >
      <Text
        numberOfLines={isPlaceholder ? 2 : 1}
        style={[styles.text, isPlaceholder ? styles.placeholder : isSelected && styles.selectedText]}
      >
        {text}
      </Text>
      {isSelected && <View style={styles.bar} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: {
    flexShrink: 1,
    justifyContent: 'center',
    height: LayoutDimensions.spacing13x,
    paddingHorizontal: LayoutDimensions.spacing2x,
  },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray800),
  selectedText: generateFontStyleWith(
    FontFamily.ubuntuBold,
    FontType.title3,
    FontAlignment.center,
    Color.primary400,
  ),
  placeholder: { color: Color.gray400 },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: BAR_HEIGHT,
    borderTopLeftRadius: BAR_HEIGHT,
    borderTopRightRadius: BAR_HEIGHT,
    backgroundColor: Color.primary400,
  },
});
