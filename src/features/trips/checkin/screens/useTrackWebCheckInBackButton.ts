import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { HeaderBackType } from '../../../../ui/components/header/headerBackType';
import { webCheckInAnalyticsHelper } from '../webCheckInAnalyticsHelper';
import type { WebCheckInScreenName } from '../webCheckInTracking';

/** Logs whenever the screen is left, in whatever way. */
export function useTrackWebCheckInBackButton(
  headerBackType: HeaderBackType | undefined,
  screenName: WebCheckInScreenName,
): void {
  const navigation = useNavigation();
  const [backType] = useState(headerBackType);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () =>
        webCheckInAnalyticsHelper.trackWebCheckInBackButton(screenName, backType),
      ),
    [navigation, screenName, backType],
  );
}
