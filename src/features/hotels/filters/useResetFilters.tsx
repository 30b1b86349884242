import type { NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { RootParamList } from '../../../navigation/rootParamList';
import { HeaderRightButton } from '../../../ui/components/header/HeaderRightButton';

/** Puts "Reset all" into the header of a filter screen. */
export function useResetFilters(
  onPress: () => void,
  navigation: Pick<NavigationProp<RootParamList>, 'setOptions'>,
  enabled: boolean,
): void {
  const reset = useEffectEvent(onPress);
  useEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderRightButton
          text={getLocalizedValueFor('mobile_app.search.filters.reset')}
          enabled={enabled}
          onPress={() => reset()}
        />
      ),
    });
  }, [navigation, enabled]);
}
