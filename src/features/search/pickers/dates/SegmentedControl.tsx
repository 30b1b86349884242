import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

const MINIMUM_ITEMS = 2;
const SLIDE = { duration: 200 };

type Props = {
  items: readonly string[];
  selectedIndex: number;
  /** Called on every tap, on the selected item too. */
  onChange: (index: number) => void;
  backgroundColor?: string;
  textColor?: string;
  activeBackgroundColor?: string;
  activeTextColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Two or more views of the same thing, one of them shown. */
export function SegmentedControl({
  items,
  selectedIndex,
  onChange,
  backgroundColor = Color.gray50,
  textColor = Color.gray800,
  activeBackgroundColor = Color.gray0,
  activeTextColor = Color.primary400,
  style,
  testID = '',
}: Props) {
  if (items.length < MINIMUM_ITEMS) {
    throw new Error(`SegmentedControl requires at least ${MINIMUM_ITEMS} items to be displayed`);
  }
  const position = useSharedValue(selectedIndex);
  useEffect(() => position.set(withTiming(selectedIndex, SLIDE)), [position, selectedIndex]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: `${100 * position.get()}%` }] }));

  return (
    <View style={[styles.control, { backgroundColor }, style]}>
      <View role="tablist" style={styles.items}>
        <Animated.View
          style={[
            styles.highlight,
            { width: `${100 / items.length}%`, backgroundColor: activeBackgroundColor },
            slide,
          ]}
        />
        {items.map((text, index) => (
          <SegmentedControlItem
            key={text}
            text={text}
            isSelected={index === selectedIndex}
            textStyle={{ color: index === selectedIndex ? activeTextColor : textColor }}
            testID={`${testID}${text.replace(' ', '')}`}
            onPress={() => onChange(index)}
          />
        ))}
      </View>
    </View>
  );
}

type ItemProps = {
  text: string;
  isSelected: boolean;
  textStyle: StyleProp<TextStyle>;
  testID: string;
  onPress: () => void;
};

function SegmentedControlItem({ text, isSelected, textStyle, testID, onPress }: ItemProps) {
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isSelected}
      style={styles.item}
      testID={`${testID}SegmentedControlItem`}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  control: {
    marginHorizontal: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing,
    borderRadius: LayoutDimensions.spacing2x,
  },
  items: { flexDirection: 'row' },
  highlight: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    borderRadius: LayoutDimensions.spacing1Half,
  },
  item: { flex: 1, justifyContent: 'center', minHeight: LayoutDimensions.spacing11x },
  text: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title4, FontAlignment.center, Color.gray800),
});
