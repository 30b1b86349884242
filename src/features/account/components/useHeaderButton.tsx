import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { HeaderRightButton } from '../../../ui/components/header/HeaderRightButton';
import { HeaderRightLoader } from './HeaderRightLoader';
import { HeaderTitle } from './HeaderTitle';

type HeaderButton = {
  titleKey: TranslationKey;
  buttonKey: TranslationKey;
  /** A spinner takes the button's place. */
  isBusy: boolean;
  onPress: () => void;
};

/** Gives the screen's header a title and the button that saves. */
export function useHeaderButton({ titleKey, buttonKey, isBusy, onPress }: HeaderButton): void {
  const navigation = useNavigation();
  const press = useEffectEvent(onPress);
  useEffect(() => {
    const title = getLocalizedValueFor(titleKey);
    const button = getLocalizedValueFor(buttonKey);
    navigation.setOptions({
      title,
      headerTitle: () => <HeaderTitle text={title} button={button} />,
      headerRight: () =>
        isBusy ? <HeaderRightLoader /> : <HeaderRightButton text={button} onPress={() => press()} />,
    });
  }, [navigation, titleKey, buttonKey, isBusy]);
  useEffect(
    () => () => navigation.setOptions({ headerTitle: undefined, headerRight: undefined }),
    [navigation],
  );
}
