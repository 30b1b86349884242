import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type Props = {
  title: string;
  selected: boolean;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
  testID: string;
};

export function FilterHeaderTabItem({ title, selected, onPress, onLayout, testID }: Props) {
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={selected}
      style={styles.tab}
      testID={`${testID}FilterHeaderTabItemPressableTestID`}
      onLayout={onLayout}
      onPress={onPress}
    >
      <Text style={[styles.title, selected && styles.selectedTitle]}>{title}</Text>
      <View style={[styles.bar, selected && styles.selectedBar]} />
    </Touchable>
  );
}

const BAR_HEIGHT = 3;

const styles = StyleSheet.create({
  tab: { justifyContent: 'flex-end', minHeight: LayoutDimensions.spacing11x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray800),
    paddingHorizontal: LayoutDimensions.spacing2x,
    marginBottom: LayoutDimensions.spacing2x,
  },
  selectedTitle: { color: Color.primary400 },
  bar: { height: BAR_HEIGHT, borderTopLeftRadius: BAR_HEIGHT, borderTopRightRadius: BAR_HEIGHT },
  selectedBar: { backgroundColor: Color.primary400 },
});
