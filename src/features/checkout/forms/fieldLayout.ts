import { StyleSheet } from 'react-native';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** How the fields of a form stand: below one another, or two in a row with the first as wide as its content. */
export const fieldLayout = StyleSheet.create({
  column: { gap: LayoutDimensions.spacing3x },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: LayoutDimensions.spacing2x },
  narrow: { width: 124 },
  wide: { flex: 1, minWidth: 0 },
});
