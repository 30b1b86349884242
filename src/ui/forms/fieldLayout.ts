import { StyleSheet } from 'react-native';
import { LayoutDimensions } from '../tokens/layoutDimensions';

/** How the fields of a form stand: below one another, or two in a row. */
export const fieldLayout = StyleSheet.create({
  column: { gap: LayoutDimensions.spacing3x },
  /** The first as narrow as a short code. */
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: LayoutDimensions.spacing2x },
  narrow: { width: 124 },
  wide: { flex: 1, minWidth: 0 },
  /** Two that are as wide as their labels. Where that is too much, they stand below one another. */
  pair: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: LayoutDimensions.spacing2x,
    rowGap: LayoutDimensions.spacing3x,
  },
});

/** Of the wider labels, in the font of the fields. */
const LETTER_WIDTH = 9.2;
const TEXT_FIELD_PADDING = 34;
const SELECTOR_PADDING = 58;

/** For the two fields of a `pair`: the second takes the room that is left. */
export const getPairStyles = (firstLabel: string, secondLabel: string, isSecondSelector: boolean) => ({
  first: { flexGrow: 1, flexBasis: firstLabel.length * LETTER_WIDTH + SELECTOR_PADDING },
  second: {
    flexGrow: 1000,
    flexBasis: secondLabel.length * LETTER_WIDTH + (isSecondSelector ? SELECTOR_PADDING : TEXT_FIELD_PADDING),
  },
});
