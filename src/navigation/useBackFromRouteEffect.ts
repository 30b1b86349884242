import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { findCurrentRoute, getRouteName } from './currentRoute';

/** Calls back each time the traveller has left the given route, which lies above the calling screen. */
export function useBackFromRouteEffect(routeName: string, onBack: () => void): void {
  const navigation = useNavigation();
  const openRouteKey = useRef<string | undefined>(undefined);
  const handleBack = useEffectEvent(onBack);

  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        const current = findCurrentRoute(state);
        if (!current) {
          return;
        }
        if (!openRouteKey.current && getRouteName(current) === routeName) {
          // The route itself may lie in a navigator of its own, which comes and goes with this one.
          openRouteKey.current = state.routes[state.index].key;
        } else if (openRouteKey.current && !state.routes.some(({ key }) => key === openRouteKey.current)) {
          openRouteKey.current = undefined;
          handleBack();
        }
      }),
    [navigation, routeName],
  );
}
