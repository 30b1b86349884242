import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Sets the cards of a filter below each other. */
export function FilterCards({ children }: { children: ReactNode }) {
  const paddingHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return <View style={[styles.cards, { paddingHorizontal }]}>{children}</View>;
}

const styles = StyleSheet.create({
  cards: { gap: LayoutDimensions.spacing4x, paddingVertical: LayoutDimensions.spacing4x },
});
