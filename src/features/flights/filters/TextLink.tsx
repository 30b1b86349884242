import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type Props = { title: string; onPress: () => void; style?: StyleProp<ViewStyle>; testID?: string };

/** An action of the filters that needs no button. */
export function TextLink({ title, onPress, style, testID }: Props) {
  return (
    <Touchable hitSlop={LayoutDimensions.spacing3x} style={style} testID={testID} onPress={onPress}>
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.primary400,
  ),
});
