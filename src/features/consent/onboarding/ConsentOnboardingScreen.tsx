import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { getConsentDetails } from '../../../core/services/consent/getConsentDetails';
import type { RootParamList } from '../../../navigation/rootParamList';
import { ScrollViewWithFixedBottom } from '../../../ui/components/layout/ScrollViewWithFixedBottom';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { ConsentOnboardingActionsContainer } from './ConsentOnboardingActionsContainer';
import { ConsentOnboardingIntroContainer } from './ConsentOnboardingIntroContainer';
import { onConsentBeingShown } from './onConsentBeingShown';

/** The first screen of a new traveller, who can't leave it without a choice. */
export default function ConsentOnboardingScreen({
  navigation,
  route,
}: StackScreenProps<RootParamList, 'ConsentOnboardingScreen'>) {
  const { onClose } = route.params;
  useStatusBar(BasicStatusBarStyle.dark);

  useEffect(() => onConsentBeingShown(), []);

  const onLeaving = useEffectEvent((event: { preventDefault(): void }) => {
    if (getConsentDetails()?.consents) {
      onClose();
    } else {
      event.preventDefault();
    }
  });
  // In place before the screen can be touched: a choice that nobody hears of would lead back to the splash, for ever.
  useLayoutEffect(() => navigation.addListener('beforeRemove', (event) => onLeaving(event)), [navigation]);

  return (
    <ScrollViewWithFixedBottom
      shouldAddSafeAreaOnTop
      scrollViewContent={<ConsentOnboardingIntroContainer />}
      bottomContent={<ConsentOnboardingActionsContainer testID="ConsentOnboarding" onClose={onClose} />}
    />
  );
}
