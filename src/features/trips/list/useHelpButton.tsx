import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { getLocalizedValueFor } from '../../../localization/localize';
import { HeaderRightIconButton } from '../../../ui/components/header/HeaderRightIconButton';

/** Puts the way to help into the header of the screen, for as long as the caller is there. */
export function useHelpButton(testID: string, openHelp: () => void): void {
  const navigation = useNavigation();
  const onPress = useEffectEvent(openHelp);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderRightIconButton
          source="question"
          label={getLocalizedValueFor('app.my_bookings.need_help')}
          testID={testID}
          onPress={() => onPress()}
        />
      ),
    });
    return () => navigation.setOptions({ headerRight: undefined });
  }, [navigation, testID]);
}
