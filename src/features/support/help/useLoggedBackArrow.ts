import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { HeaderBackType } from '../../../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../../../ui/components/header/headerOptions';

/** The header's back arrow tells analytics before it goes back. The phone's own back button doesn't. */
export function useLoggedBackArrow(log: () => void): void {
  const navigation = useNavigation();
  const onPress = useEffectEvent(() => {
    log();
    navigation.goBack();
  });
  useLayoutEffect(
    () => navigation.setOptions(getHeaderBackOption(HeaderBackType.arrow, () => onPress())),
    [navigation],
  );
}
