import { StyleSheet } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';

/** What the white cards of rows have in common. */
export const listCardStyles = StyleSheet.create({
  card: {
    backgroundColor: Color.gray0,
    borderRadius: LayoutDimensions.spacing2x,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: LayoutDimensions.spacing12x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing3x,
  },
  title: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
  growingTitle: {
    flex: 1,
  },
  flag: {
    marginRight: LayoutDimensions.spacing2x,
    borderRadius: 2,
  },
  insetDivider: {
    marginHorizontal: LayoutDimensions.spacing4x,
  },
});
