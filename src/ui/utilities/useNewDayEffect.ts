import { useEffect, useEffectEvent } from 'react';
import { unixDateGenerator } from '../../core/services/dates/dateServices';
import { renewChosenMonths } from '../../core/stores/chosenMonths';
import { clock } from '../../platform/clock';
import { useAppStateEffect } from './useAppStateEffect';

function getMillisecondsToMidnight(): number {
  const tomorrow = unixDateGenerator.addDays(unixDateGenerator.subtractTime(), 1);
  return tomorrow * 1000 - clock.now();
}

/** Runs the callback at midnight, and on each return to the app, which may have slept over it. */
export function useNewDayEffect(callback: () => void): void {
  const renew = () => {
    // The callback may start a search.
    renewChosenMonths();
    callback();
  };
  useAppStateEffect('active', renew);
  const onMidnight = useEffectEvent(renew);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      timer = setTimeout(() => {
        onMidnight();
        wait();
      }, getMillisecondsToMidnight());
    };
    wait();
    return () => clearTimeout(timer);
  }, []);
}
