/*
 * Counts down to a point in time while the screen has focus, and formats what is left for a
 * promotion.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { unixDateGenerator } from '../../../core/services/dates/dateServices';
import { describeCountdown } from './describeCountdown';

const TICK = 1000;

/** The seconds until a time, never below 0. It stands still while another screen covers this one. */
export function useCountdownTimer(target: number): number {
  const [now, setNow] = useState(() => unixDateGenerator.now());
  useFocusEffect(
    useCallback(() => {
      const tick = () => setNow(unixDateGenerator.now());
      // Reads the clock at once, because after a return to the screen the stored time is old and
      // the interval first fires a second later.
      tick();
      const timer = setInterval(tick, TICK);
      return () => clearInterval(timer);
    }, []),
  );
  return Math.max(0, target - now);
}

export function usePromotionTimer(expirationTime: number) {
  const remaining = useCountdownTimer(expirationTime);
  return useMemo(() => describeCountdown(remaining), [remaining]);
}
