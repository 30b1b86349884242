import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { Resource } from '../../../core/resource';
import { userStore } from '../../../core/stores/userStore';
import { Auth0Service } from '../../../core/user/signIn/auth0Service';
import type { User } from '../../../core/user/user';
import { AuthenticationNavigationHelper } from '../../../navigation/helpers/authenticationNavigationHelper';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { telemetry } from '../../../platform/telemetry';
import AlmostDoneScreen from './AlmostDoneScreen';
import AuthenticationNavigator from './AuthenticationNavigator';
import { _shouldShowIncentiveToLogInScreen } from './shouldShowIncentiveToLogInScreen';

jest.mock('../../../platform/mailApp', () => ({
  openMailApp: () => Promise.reject(new Error('No mail app is installed')),
}));

const authorize = jest.fn(
  async (): Promise<object> => Promise.reject(new Error('The sign-in was cancelled')),
);
const openRoutes = () => navigationService.getState()?.routes.map(({ name }) => name);
const events = () =>
  telemetry
    .recent()
    .filter(({ type }) => type === 'analytics')
    .map(({ name, parameters }) => ({ name, ...(parameters as object) }));

beforeAll(() => {
  const identity = Object.assign(Object.create(Auth0Service.prototype), { authorize });
  diContainer.register(ServiceKeys.Auth0Service, () => identity);
  diContainer.register(ServiceKeys.OnSuccessfulLogin, () => async () => {
    userStore.setState(({ user }) => ({ user: user.reset() }));
    return true;
  });
});

/** Waits for what the tap sets off. */
const press = (testID: string) =>
  act(async () => {
    fireEvent.press(screen.getByTestId(testID));
  });

/** The provider's page stays open until the returned function ends it. */
function holdSignIn(): () => void {
  let end = () => {};
  authorize.mockImplementationOnce(
    () =>
      new Promise((_resolve, reject) => {
        end = () => reject(new Error('cancelled'));
      }),
  );
  return () => end();
}

async function start() {
  await renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="MainBottomTab">{() => <Text>tabs</Text>}</RootStack.Screen>
        <RootStack.Screen name="AuthenticationArea" component={AuthenticationNavigator} />
        <RootStack.Screen name="AlmostDoneScreen" component={AlmostDoneScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}

describe('the sign-in incentive', () => {
  test.each([
    ['SignIn', 'login', 'cancelled', ['MainBottomTab']],
    ['Register', 'signup', 'cancelled', ['MainBottomTab', 'AuthenticationArea', 'AlmostDoneScreen']],
    ['Register', 'signup', 'no connection', ['MainBottomTab', 'AuthenticationArea']],
    ['Register', 'signup', undefined, ['MainBottomTab']],
  ])('%s opens the page for %s; after it ends with %j: %j', async (button, hint, failure, routes) => {
    authorize.mockImplementationOnce(async () => (failure ? Promise.reject(new Error(failure)) : {}));
    await start();
    await act(() => AuthenticationNavigationHelper.navigateToIncentiveToLoginScreen('Home'));
    await press(button);
    expect(authorize).toHaveBeenLastCalledWith(hint);
    expect(openRoutes()).toEqual(routes);
  });

  test('closed while the page is open, takes no other screen away', async () => {
    const endSignIn = holdSignIn();
    await start();
    await act(() => AuthenticationNavigationHelper.navigateToIncentiveToLoginScreen('Home'));
    await press('SignIn');
    await act(() => navigationService.goBack());
    await act(() => AuthenticationNavigationHelper.navigateToAlmostDoneConfirmationScreen());
    await act(async () => endSignIn());
    expect(openRoutes()).toEqual(['MainBottomTab', 'AlmostDoneScreen']);
  });

  test('invites nobody again who has just signed in', async () => {
    const endSignIn = holdSignIn();
    await start();
    await act(() => AuthenticationNavigationHelper.navigateToIncentiveToLoginScreen('Home'));
    await press('SignIn');
    // The traveller is known before the rest of the sign-in is done.
    await act(async () => userStore.setState(({ user }) => ({ user: user.reset() })));
    expect(openRoutes()).toContain('AuthenticationArea');
    expect(screen.queryByTestId('SignIn')).toBeNull();
    await act(async () => endSignIn());
    expect(openRoutes()).toEqual(['MainBottomTab']);
  });

  test('closes when a sign-in succeeds that was begun before', async () => {
    await start();
    await act(() => AuthenticationNavigationHelper.navigateToIncentiveToLoginScreen('Home'));
    await act(async () => userStore.setState(({ user }) => ({ user: user.success({} as User) })));
    expect(openRoutes()).toEqual(['MainBottomTab']);
    userStore.setState({ user: new Resource<User>() });
  });

  test('tells where it was closed', async () => {
    await start();
    await act(() => AuthenticationNavigationHelper.navigateToIncentiveToLoginScreen('ProfileScreen'));
    await act(() => navigationService.goBack());
    expect(events().at(-1)).toMatchObject({
      name: 'sign_in_modal',
      event_action: 'click',
      event_label: 'close',
      app_screen_name: 'Account',
    });
  });

  test.each([
    [true, undefined, true],
    [false, undefined, false],
    [true, 'a traveller', false],
  ])('switched on: %s, signed in: %s, offered: %s', async (isOn, user, isOffered) => {
    const store = { getState: () => ({ user: new Resource(user) }) };
    await expect(_shouldShowIncentiveToLogInScreen(store as never, () => isOn)).resolves.toBe(isOffered);
  });
});

describe('the almost-done screen', () => {
  beforeEach(async () => {
    userStore.setState({ user: new Resource<User>() });
    await start();
    await act(() => AuthenticationNavigationHelper.navigateToAlmostDoneConfirmationScreen());
  });

  test('leads back to the sign-in page, over the tabs', async () => {
    authorize.mockImplementationOnce(async () => {
      expect(openRoutes()).toEqual(['MainBottomTab']);
      throw new Error('cancelled');
    });
    await press('backToSignInCTA');
    expect(events().at(-1)).toMatchObject({ app_screen_name: 'Almost_Done' });
  });

  test('closes when the sign-in succeeds after all', async () => {
    await act(async () => userStore.setState(({ user }) => ({ user: user.success({} as User) })));
    expect(openRoutes()).toEqual(['MainBottomTab']);
  });

  test('records that there is no mail app', async () => {
    await press('goToInboxCTA');
    expect(telemetry.recent().at(-1)).toMatchObject({ message: 'EmailLinkError' });
  });
});
