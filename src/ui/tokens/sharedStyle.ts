import { StyleSheet } from 'react-native';
import { LayoutDimensions } from './layoutDimensions';

const { spacing3x } = LayoutDimensions;

/** Boxes that many components are laid out with, and the touch area of what is small. */
export const SharedStyle = {
  ...StyleSheet.create({
    column: { flexDirection: 'column' },
    row: { flexDirection: 'row', alignItems: 'center' },
  }),
  hitSlop: { top: spacing3x, bottom: spacing3x, left: spacing3x, right: spacing3x },
} as const;
