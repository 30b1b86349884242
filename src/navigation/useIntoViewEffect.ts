import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppStateEffect } from '../ui/utilities/useAppStateEffect';

/** Runs the latest callback when its screen opens, and on each return to it from another screen or another app. */
export function useIntoViewEffect(callback: () => void): void {
  const isFocused = useIsFocused();
  const onView = useEffectEvent(() => {
    if (isFocused) {
      callback();
    }
  });
  useEffect(() => {
    if (isFocused) {
      onView();
    }
  }, [isFocused]);
  useAppStateEffect('active', () => onView());
}
