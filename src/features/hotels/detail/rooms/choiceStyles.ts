import { StyleSheet } from 'react-native';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

const { left } = FontAlignment;

/** The two choices of a room look alike. */
export const choiceStyles = StyleSheet.create({
  block: { gap: LayoutDimensions.spacing2x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title4, left, Color.gray800),
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
    flexShrink: 1,
  },
  note: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, left, Color.gray400),
  line: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  box: { borderWidth: 1, borderColor: Color.gray100, borderRadius: LayoutDimensions.spacing2x },
  next: { borderTopWidth: 1, borderTopColor: Color.gray100 },
});
