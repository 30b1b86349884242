import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { makeInert, rememberFocus } from '../../platform/inertness';

/** Gives the reference for a view that is out of the keyboard's reach while something lies over it. */
export function useInert(isInert: boolean): RefObject<View | null> {
  const view = useRef<View>(null);
  useEffect(() => rememberFocus(view.current), []);
  useEffect(() => (isInert ? makeInert(view.current) : undefined), [isInert]);
  return view;
}
