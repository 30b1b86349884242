import '../../core/config/registration';
import '../../core/services/registration';
import '../../core/user/registration';
import '../../navigation/registration';
import './registration';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { aConsentChoice } from '../../core/services/consent/consentBuilders';
import { ConsentType } from '../../core/services/consent/consentVocabulary';
import { consentStore } from '../../core/stores/consentStore';
import { ConsentNavigationHelper } from '../../navigation/helpers/consentNavigationHelper';
import { navigationService } from '../../navigation/navigationService';
import { RootStack } from '../../navigation/rootStack';
import { installAttribution } from '../../platform/installAttribution';
import { notificationPermission } from '../../platform/notificationPermission';
import { productAnalytics } from '../../platform/productAnalytics';
import { remoteConfiguration } from '../../platform/remoteConfiguration';
import ConsentManagementScreen from './management/ConsentManagementScreen';
import OnboardingNotificationScreen from './notifications/OnboardingNotificationScreen';
import ConsentOnboardingScreen from './onboarding/ConsentOnboardingScreen';

const makeDetails = jest.fn();
const updateAttributionState = jest.fn(async () => undefined);
const onClose = jest.fn();
/** Presses the buttons one right after the other, and lets what follows happen. */
const press = (...names: string[]) =>
  act(async () => {
    for (const name of names) {
      fireEvent.press(screen.getByRole('button', { name }));
    }
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
const stored = () => consentStore.getState().consentDetails?.consents;
const openRoutes = () => navigationService.getState()?.routes.map(({ name }) => name);

beforeAll(async () => {
  await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
  diContainer.register(ServiceKeys.MakeConsentDetails, () => makeDetails);
  diContainer.register(ServiceKeys.UpdateAttributionState, () => updateAttributionState);
  diContainer.register(ServiceKeys.HandleAppTrackingTransparency, () => async () => undefined);
  diContainer.register(ServiceKeys.UpdateConsentsTracking, () => async () => undefined);
});

beforeEach(async () => {
  jest.clearAllMocks();
  makeDetails.mockImplementation(async (consents) => aConsentChoice([], { consents }));
  consentStore.setState({ consentDetails: undefined });
  await renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="MainBottomTab">{() => <Text>tabs</Text>}</RootStack.Screen>
        <RootStack.Group screenOptions={{ headerShown: false }}>
          <RootStack.Screen name="ConsentOnboardingScreen" component={ConsentOnboardingScreen} />
          <RootStack.Screen name="ConsentManagementScreen" component={ConsentManagementScreen} />
          <RootStack.Screen name="OnboardingNotificationScreen" component={OnboardingNotificationScreen} />
        </RootStack.Group>
      </RootStack.Navigator>
    </NavigationContainer>,
  );
});

describe('the first choice', () => {
  beforeEach(async () => {
    await act(async () => ConsentNavigationHelper.navigateToConsentOnboarding(onClose));
    await screen.findByText('We value your privacy');
  });

  test('is made before anything else', async () => {
    await act(async () => navigationService.goBack());
    expect(openRoutes()).toEqual(['MainBottomTab', 'ConsentOnboardingScreen']);
    expect(onClose).not.toHaveBeenCalled();

    await press('Deny all');
    expect(openRoutes()).toEqual(['MainBottomTab']);
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(stored()).toEqual(aConsentChoice([ConsentType.Technical]).consents);
    expect(updateAttributionState.mock.calls).toEqual([[false]]);
  });

  test('is known to the attribution service before it starts', async () => {
    const setConsentData = jest.spyOn(installAttribution, 'setConsentData');
    updateAttributionState.mockImplementationOnce(async () => {
      expect(setConsentData).toHaveBeenLastCalledWith(
        expect.objectContaining({ hasConsentForAdsPersonalization: true }),
      );
    });
    await press('Accept all');
    expect(openRoutes()).toEqual(['MainBottomTab']);
  });

  test('is what product analytics learn before they hear of the answer', async () => {
    const setConsent = jest.spyOn(productAnalytics, 'setConsent');
    const logEvent = jest.spyOn(productAnalytics, 'logEvent');
    await press('Deny all');
    expect(setConsent).toHaveBeenCalledWith(
      expect.objectContaining({ analytics_storage: true, ad_storage: false }),
    );
    const answer = logEvent.mock.calls.findIndex(([, event]) => event?.event_action === 'necessaryOnly');
    expect(logEvent.mock.invocationCallOrder[answer]).toBeGreaterThan(setConsent.mock.invocationCallOrder[0]);
  });

  test('counts once: what is pressed while it is being stored does nothing', async () => {
    const deny = screen.getByRole('button', { name: 'Deny all' });
    await press('Accept all', 'Deny all');
    // It can still be seen while the screen slides away.
    await fireEvent.press(deny);
    expect(openRoutes()).toEqual(['MainBottomTab']);
    expect(stored()).toEqual(aConsentChoice(Object.values(ConsentType)).consents);
    expect(makeDetails).toHaveBeenCalledTimes(1);
  });

  test('that can’t be stored starts nothing, and can be made again', async () => {
    makeDetails.mockResolvedValueOnce(undefined);
    await press('Accept all');
    expect(makeDetails).toHaveBeenCalledTimes(1);
    expect(updateAttributionState).not.toHaveBeenCalled();
    expect(openRoutes()).toContain('ConsentOnboardingScreen');
    await press('Accept all');
    expect(openRoutes()).toEqual(['MainBottomTab']);
  });

  test('by category closes both screens, but not when it can’t be stored', async () => {
    await press('Manage cookies');
    await fireEvent(await screen.findByLabelText('Measurement'), 'valueChange', true);
    makeDetails.mockResolvedValueOnce(undefined);
    await press('Save');
    expect(makeDetails).toHaveBeenCalledTimes(1);
    expect(openRoutes()).toHaveLength(3);
    expect(onClose).not.toHaveBeenCalled();

    await press('Save');
    expect(openRoutes()).toEqual(['MainBottomTab']);
    expect(onClose).toHaveBeenCalled();
    expect(stored()).toEqual(aConsentChoice([ConsentType.Technical, ConsentType.Measurement]).consents);
  });
});

test('select all follows the categories and leaves the required one on', async () => {
  consentStore.setState({ consentDetails: aConsentChoice(Object.values(ConsentType)) });
  await act(async () => ConsentNavigationHelper.navigateToConsentManagement('account'));
  const values = () => screen.getAllByRole('switch').map(({ props }) => props.value);
  const toggle = (label: string, value: boolean) =>
    fireEvent(screen.getByLabelText(label), 'valueChange', value);
  await screen.findByText('Cookie settings');
  expect(values()).toEqual([true, true, true, true, true]);
  await toggle('Measurement', false);
  expect(values()).toEqual([false, true, true, false, true]);
  await toggle('Select all', true);
  await toggle('Select all', false);
  expect(values()).toEqual([false, true, false, false, false]);
});

test('the system’s question, which also sends the app to the background, closes the invitation once', async () => {
  consentStore.setState({ consentDetails: aConsentChoice([ConsentType.Technical]) });
  const appStateListeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    appStateListeners.add(listener);
    return { remove: () => appStateListeners.delete(listener) };
  });
  const tell = (state: AppStateStatus) => {
    for (const listener of appStateListeners) {
      listener(state);
    }
  };
  const check = jest.spyOn(notificationPermission, 'check').mockResolvedValue('denied');
  jest.spyOn(notificationPermission, 'request').mockImplementation(async () => {
    tell('inactive');
    check.mockResolvedValue('granted');
    tell('active');
    return 'granted';
  });
  await act(async () => ConsentNavigationHelper.navigateToConsentManagement('account'));
  await act(async () => navigationService.navigate('OnboardingNotificationScreen'));
  await screen.findByText('Travel more for less!');
  await press('Enable notifications');
  expect(openRoutes()).toEqual(['MainBottomTab', 'ConsentManagementScreen']);
  expect(stored()).toEqual(aConsentChoice([ConsentType.Technical, ConsentType.Personalization]).consents);
});

test('the system’s question comes once, and a late answer closes no other screen', async () => {
  let answer: (status: 'granted') => void = () => undefined;
  const check = jest.spyOn(notificationPermission, 'check').mockResolvedValue('denied');
  const request = jest
    .spyOn(notificationPermission, 'request')
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await act(async () => ConsentNavigationHelper.navigateToConsentManagement('account'));
  await act(async () => navigationService.navigate('OnboardingNotificationScreen'));
  await press('Enable notifications', 'Enable notifications');
  expect(request).toHaveBeenCalledTimes(1);
  await act(async () => navigationService.goBack());
  check.mockResolvedValue('granted');
  await act(async () => answer('granted'));
  expect(openRoutes()).toEqual(['MainBottomTab', 'ConsentManagementScreen']);
});

test('an invitation that another screen covered when the answer came closes by its button', async () => {
  const check = jest.spyOn(notificationPermission, 'check').mockResolvedValue('denied');
  let answer: (status: 'granted') => void = () => undefined;
  jest.spyOn(notificationPermission, 'request').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await act(async () => navigationService.navigate('OnboardingNotificationScreen'));
  await press('Enable notifications');
  await act(async () => ConsentNavigationHelper.navigateToConsentManagement('account'));
  check.mockResolvedValue('granted');
  await act(async () => answer('granted'));
  expect(openRoutes()).toEqual(['MainBottomTab', 'OnboardingNotificationScreen', 'ConsentManagementScreen']);
  await act(async () => navigationService.goBack());
  await press('Enable notifications');
  expect(openRoutes()).toEqual(['MainBottomTab']);
});
