import { useIsFocused } from '@react-navigation/native';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useInert } from '../ui/utilities/useInert';

/** Gives the reference for the outermost view of a screen that stays in place below others. */
export function useInertWhileCovered(): RefObject<View | null> {
  return useInert(!useIsFocused());
}
