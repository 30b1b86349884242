import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { setInert } from '../platform/inertness';

/** Gives the reference for the outermost view of a screen that stays in place below others. */
export function useInertWhileCovered(): RefObject<View | null> {
  const screen = useRef<View>(null);
  const isFocused = useIsFocused();
  useEffect(() => setInert(screen.current, !isFocused), [isFocused]);
  return screen;
}
