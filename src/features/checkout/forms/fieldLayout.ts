import { StyleSheet } from 'react-native';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** How the fields of a form stand: below one another, or two in a row. */
export const fieldLayout = StyleSheet.create({
  column: { gap: LayoutDimensions.spacing3x },
  /** The first as narrow as a short code. */
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: LayoutDimensions.spacing2x },
  narrow: { width: 124 },
  wide: { flex: 1, minWidth: 0 },
  /** Two that are wide enough for a few words. On narrow phones they stand below one another. */
  pair: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: LayoutDimensions.spacing2x,
    rowGap: LayoutDimensions.spacing3x,
  },
  first: { flexGrow: 1, flexBasis: 168 },
  second: { flexGrow: 1000, flexBasis: 160 },
});
