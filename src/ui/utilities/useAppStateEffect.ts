import { type DependencyList, useEffect, useEffectEvent, useRef } from 'react';
import { type AppStateStatus, appState } from '../../platform/appState';

/**
 * Runs the callback when the app comes into a state, such as "active" on its return to the foreground. It is always the
 * latest callback; the dependencies say when to listen anew.
 */
export function useAppStateEffect(
  targetState: AppStateStatus,
  callback: () => void,
  dependencies: DependencyList = [],
): void {
  const lastState = useRef(appState.getCurrent());

  const onChange = useEffectEvent((state: AppStateStatus) => {
    const isArriving = state === targetState && lastState.current !== targetState;
    lastState.current = state;
    if (isArriving) {
      callback();
    }
  });

  useEffect(() => appState.subscribe(onChange), [...dependencies]);
}
