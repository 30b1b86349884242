import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { isRecord } from '../core/isRecord';
import type { AnyNavigatorState } from './currentRoute';
import { navigationService } from './navigationService';

/** Also inside other navigators, and in those that open just now and have no state yet. */
function isOpen(name: string, state: AnyNavigatorState | undefined): boolean {
  return (
    state?.routes.some(
      (route) =>
        route.name === name ||
        (route.state ? isOpen(name, route.state) : isRecord(route.params) && route.params.screen === name),
    ) ?? false
  );
}

/**
 * Ends requests and empties stores of a screen that closes. It stays mounted while it slides away; when a screen of
 * its kind has opened meanwhile, everything belongs to that one already and stays.
 */
export function useCleanUpOnClose(cleanUp: () => void): void {
  const { name } = useRoute();
  const onClose = useEffectEvent(cleanUp);
  useEffect(
    () => () => {
      if (!isOpen(name, navigationService.getState())) {
        onClose();
      }
    },
    [name],
  );
}
