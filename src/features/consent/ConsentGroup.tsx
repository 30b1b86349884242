import { ConsentNavigationHelper } from '../../navigation/helpers/consentNavigationHelper';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { NavigationRouteNames } from '../../navigation/routeNames';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption, getUntitledHeaderOption } from '../../ui/components/header/headerOptions';

const ConsentOnboarding = lazyScreen(() => import('./onboarding/ConsentOnboardingScreen'));
const ConsentManagement = lazyScreen(() => import('./management/ConsentManagementScreen'));
const OnboardingNotification = lazyScreen(() => import('./notifications/OnboardingNotificationScreen'));

/** Asking for consent, changing it later, and the invitation to push messages. */
export function ConsentGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ headerShown: false, presentation: 'card' }}>
      <Stack.Screen
        name={ConsentNavigationHelper.CONSENT_ONBOARDING_SCREEN}
        component={ConsentOnboarding}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name={ConsentNavigationHelper.CONSENT_MANAGEMENT_SCREEN} component={ConsentManagement} />
      <Stack.Screen
        name={NavigationRouteNames.OnboardingNotificationScreen}
        component={OnboardingNotification}
        options={{
          headerShown: true,
          presentation: 'modal',
          ...getUntitledHeaderOption(),
          ...getHeaderBackOption(HeaderBackType.cross),
        }}
      />
    </Stack.Group>
  );
}
