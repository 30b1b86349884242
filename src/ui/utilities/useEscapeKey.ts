import { useEffect, useEffectEvent } from 'react';
import { escapeKey } from '../../platform/escapeKey';

/** Calls the latest callback whenever the Escape key is pressed outside a sheet. */
export function useEscapeKey(callback: () => void): void {
  const onPress = useEffectEvent(callback);
  useEffect(() => escapeKey.subscribe(() => onPress()), []);
}
