import { StyleSheet } from 'react-native';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const { left } = FontAlignment;
const { ubuntuBold, ubuntuRegular } = FontFamily;

/** What the screens about one booking have in common. */
export const detailStyles = StyleSheet.create({
  /** Below the first line of a page. */
  subtitle: generateFontStyleWith(ubuntuRegular, FontType.body1, left, Color.gray400),
  cardTitle: generateFontStyleWith(ubuntuBold, FontType.title3, left, Color.gray800),
  label: generateFontStyleWith(ubuntuBold, FontType.body2, left, Color.gray800),
  text: generateFontStyleWith(ubuntuRegular, FontType.body2, left, Color.gray800),
  greyText: generateFontStyleWith(ubuntuRegular, FontType.body2, left, Color.gray400),
  smallText: generateFontStyleWith(ubuntuRegular, FontType.body3, left, Color.gray400),
  underlined: { textDecorationLine: 'underline' },
  card: {
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  /** A frame inside a card. */
  box: {
    padding: LayoutDimensions.spacing4x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing2x,
  },
  logo: { marginBottom: LayoutDimensions.spacing2x },
  iconRow: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  /** Beside an icon, a long text wraps. */
  shrinking: { flexShrink: 1 },
});
