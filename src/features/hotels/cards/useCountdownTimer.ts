import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { unixDateGenerator } from '../../../core/services/dates/dateServices';
import { getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { DurationFormatter } from '../../../ui/utilities/durationFormatter';

const TICK = 1000;

/** The seconds until a time, never below 0. It stands still while another screen covers this one. */
export function useCountdownTimer(target: number): number {
  const [now, setNow] = useState(() => unixDateGenerator.now());
  useFocusEffect(
    useCallback(() => {
      const tick = () => setNow(unixDateGenerator.now());
      tick();
      const timer = setInterval(tick, TICK);
      return () => clearInterval(timer);
    }, []),
  );
  return Math.max(0, target - now);
}

const durations = new DurationFormatter();
const pad = (part: number) => String(part).padStart(2, '0');

/** "2d:05h:09m" */
export function describeCountdown(seconds: number) {
  const { days, hours, minutes } = durations.getRemainingTime(seconds);
  const timerLabel = [
    getLocalizedWithPlaceHoldersValueFor('mobile_app.general.duration.days', [days]),
    getLocalizedWithPlaceHoldersValueFor('mobile_app.general.duration.hours', [pad(hours)]),
    getLocalizedWithPlaceHoldersValueFor('mobile_app.general.duration.minutes', [pad(minutes)]),
  ].join(':');
  return { timerLabel, isLessThanTwentyFourHours: days <= 0 };
}

export function usePromotionTimer(expirationTime: number) {
  const remaining = useCountdownTimer(expirationTime);
  return useMemo(() => describeCountdown(remaining), [remaining]);
}
