import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '../tokens/color';
import { LayoutDimensions } from '../tokens/layoutDimensions';

/** A grey ground for what stands on grey in the app. */
export function GalleryPanel({ children }: { children: ReactNode }) {
  return <View style={styles.panel}>{children}</View>;
}

const styles = StyleSheet.create({
  panel: {
    gap: LayoutDimensions.spacing4x,
    marginHorizontal: -LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray50,
  },
});
