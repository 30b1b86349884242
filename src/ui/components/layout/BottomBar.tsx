import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color } from '../../tokens/color';
import { Device } from '../../tokens/device';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ShadowType } from '../../tokens/shadows';
import { ShadowView } from '../ShadowView';

/** Holds what leads on from a screen, at its bottom edge, in reach of the thumb. */
export function BottomBar({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ShadowView
      type={ShadowType.shadow10reverted}
      viewStyle={[
        styles.bar,
        {
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingBottom: Math.max(bottom, LayoutDimensions.spacing4x),
        },
        style,
      ]}
    >
      {children}
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: LayoutDimensions.spacing4x, backgroundColor: Color.gray0 },
});
