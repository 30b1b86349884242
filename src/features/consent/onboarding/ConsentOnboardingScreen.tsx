import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { PredefinedConsent } from '../../../core/services/consent/consentVocabulary';
import { getConsentDetails } from '../../../core/services/consent/getConsentDetails';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import type { RootParamList } from '../../../navigation/rootParamList';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { consentAnalyticsHelper } from '../analytics/consentAnalyticsHelper';
import { ConsentManagementEntryPoints } from '../consentManagementEntryPoints';
import { ConsentNavigationHelper } from '../consentNavigationHelper';
import { useConsentSaving } from '../useConsentSaving';
import { ConsentOnboarding } from './ConsentOnboarding';
import { choosePredefinedConsent } from './choosePredefinedConsent';

/** The first screen of a new traveller, who can't leave it without a choice. */
export default function ConsentOnboardingScreen({
  navigation,
  route,
}: StackScreenProps<RootParamList, 'ConsentOnboardingScreen'>) {
  const { onClose } = route.params;
  const saveOnce = useConsentSaving();
  useStatusBar(BasicStatusBarStyle.dark);

  useEffect(() => consentAnalyticsHelper.logPageShown(), []);

  const onLeaving = useEffectEvent((event: { preventDefault(): void }) => {
    if (getConsentDetails()?.consents) {
      onClose();
    } else {
      event.preventDefault();
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => onLeaving(event)), [navigation]);

  const manageSettings = async () => {
    consentAnalyticsHelper.onboardingElementClicked(PredefinedConsent.ManageSettings);
    ConsentNavigationHelper.navigateToConsentManagement(ConsentManagementEntryPoints.Onboarding, onClose);
    return undefined;
  };

  return (
    <ConsentOnboarding
      isSmallDevice={localDeviceUtility.isSmallDevice()}
      onAcceptAllPress={() => saveOnce(() => choosePredefinedConsent(PredefinedConsent.All))}
      onDenyAllPress={() => saveOnce(() => choosePredefinedConsent(PredefinedConsent.NecessaryOnly))}
      onManageSettingsPress={() => saveOnce(manageSettings)}
      onCookiePolicyPress={() =>
        consentAnalyticsHelper.onboardingElementClicked(PredefinedConsent.CookiePolicy)
      }
    />
  );
}
