import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { type BasicStatusBarStyle, setStatusBarStyle } from './setStatusBarStyle';

/** Sets the style whenever the screen gains focus, and again when one of the values changes. */
export function useStatusBar(style: BasicStatusBarStyle, ...values: readonly unknown[]): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen names what should set the style anew.
  useFocusEffect(useCallback(() => setStatusBarStyle(style), values));
}
