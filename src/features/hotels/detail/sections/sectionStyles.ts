/*
 * Collects the styles that sections and their skeletons share: the vertical padding of a section,
 * four text styles and two row layouts. The wrapping row lets its items flow on to further lines,
 * with a wider gap between columns than between lines, while the pair keeps its items on one line,
 * centred vertically. A change here reaches all the users of a style at once.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

const { left } = FontAlignment;

/** What the sections of the page have in common with their skeletons, so that nothing moves when these go. */
export const sectionStyles = StyleSheet.create({
  section: { paddingVertical: LayoutDimensions.spacing4x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
  note: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
  link: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.primary400),
  wrapping: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: LayoutDimensions.spacing4x,
    rowGap: LayoutDimensions.spacing3x,
    marginVertical: LayoutDimensions.spacing4x,
  },
  pair: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
});
