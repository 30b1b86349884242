import { useNavigation } from '@react-navigation/native';
import { type DependencyList, useEffect, useEffectEvent, useRef } from 'react';
import { unixDateGenerator } from '../../../../core/services/dates/dateServices';
import { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { useAppStateEffect } from '../../../../ui/utilities/useAppStateEffect';

const SECONDS_PER_MINUTE = 60;

/**
 * Tells a screen that its prices have become too old when the traveller returns to the app. They are as old as the
 * screen, or as the last change of the watched values. Under another screen it waits until it shows again, and then
 * says that it was covered.
 */
export function useFocusedBackgroundPageExpirationTimer(
  onExpiration: (wasCovered: boolean) => void,
  watched: DependencyList = [],
  minutes = 30,
): void {
  const navigation = useNavigation();
  const pricedAt = useRef(0);
  const hasMissedReturn = useRef(false);

  useEffect(() => {
    pricedAt.current = unixDateGenerator.now();
    hasMissedReturn.current = false;
  }, [...watched]);

  const isTooOld = () => unixDateGenerator.now() - pricedAt.current > minutes * SECONDS_PER_MINUTE;

  // Both the page and the choice of its rooms hear of a return. Who is asked first must not change with a render, and
  // the focus is that of the moment: the choice closes itself and leaves the page focused.
  useAppStateEffect('active', () => {
    if (isTooOld()) {
      if (navigation.isFocused()) {
        onExpiration(false);
      } else {
        hasMissedReturn.current = true;
      }
    }
  });

  const makeUpForReturn = useEffectEvent(() => {
    const isDue = hasMissedReturn.current && !hotelDetailStore.getState().rooms.isLoading;
    hasMissedReturn.current = false;
    if (isDue) {
      onExpiration(true);
    }
  });
  useEffect(() => navigation.addListener('focus', makeUpForReturn), [navigation]);
}
