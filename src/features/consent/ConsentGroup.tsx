import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { ConsentNavigationHelper } from './consentNavigationHelper';

const ConsentOnboarding = lazyScreen(() => import('./onboarding/ConsentOnboardingScreen'));
const ConsentManagement = lazyScreen(() => import('./management/ConsentManagementScreen'));

/** Asking for consent, and changing it later. Both screens draw their own header, if any. */
export function ConsentGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ headerShown: false, presentation: 'card' }}>
      <Stack.Screen
        name={ConsentNavigationHelper.CONSENT_ONBOARDING_SCREEN}
        component={ConsentOnboarding}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name={ConsentNavigationHelper.CONSENT_MANAGEMENT_SCREEN} component={ConsentManagement} />
    </Stack.Group>
  );
}
