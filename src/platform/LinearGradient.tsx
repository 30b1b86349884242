import { LinearGradient as NativeLinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Point = { x: number; y: number };

export type LinearGradientProps = {
  colors: readonly [string, string, ...string[]];
  /** From 0 to 1, one for each colour. */
  locations?: readonly [number, number, ...number[]];
  /** From the upper left (0, 0) to the lower right (1, 1); from top to bottom when left out. */
  start?: Point;
  end?: Point;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function LinearGradient(properties: LinearGradientProps) {
  return <NativeLinearGradient {...properties} />;
}
