import { StyleSheet } from 'react-native';
import { Color } from '../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';

const { ubuntuBold, ubuntuRegular } = FontFamily;

/** What the demonstrations have in common. */
export const devScreenStyles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: Color.gray0,
  },
  content: {
    padding: LayoutDimensions.spacing4x,
  },
  title: generateFontStyleWith(ubuntuBold, FontType.body1, FontAlignment.left, Color.gray800),
  text: generateFontStyleWith(ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
});
