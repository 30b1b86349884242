import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { Color } from '../../tokens/color';
import { LayoutDimensions } from '../../tokens/layoutDimensions';

type SkeletonProps = { style?: StyleProp<ViewStyle>; testID?: string; children: ReactNode };

/** Stands where content will be and breathes meanwhile. It says nothing to screen readers. */
export function Skeleton({ style, testID, children }: SkeletonProps) {
  const isStill = useReducedMotion();
  return (
    <Animated.View aria-hidden style={[style, !isStill && motion.breathing]} testID={testID}>
      {children}
    </Animated.View>
  );
}

type SkeletonBarProps = {
  width: DimensionValue;
  height: number;
  style?: StyleProp<ViewStyle>;
};

/** In place of a line of text or a picture. */
export function SkeletonBar({ width, height, style }: SkeletonBarProps) {
  return <View style={[styles.bar, { width, height }, style]} />;
}

const motion = css.create({
  breathing: {
    animationName: { from: { opacity: 1 }, '50%': { opacity: 0.5 }, to: { opacity: 1 } },
    animationDuration: '1600ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
});

const styles = StyleSheet.create({
  bar: { borderRadius: LayoutDimensions.spacing, backgroundColor: Color.gray100 },
});
