/*
 * Runs navigationService against a real navigation container with a root stack and bottom tabs.
 * start() mounts them and wires up the service's ref and callbacks; a test then moves inside act,
 * and reads the open routes from the service and the log entries from a mock. The mock and the
 * deals switch are shared by the tests, and the first test needs to run before anything has been
 * mounted.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '../../testing/renderWithProviders';
import { diContainer } from '../core/di/container';
import { ServiceKeys } from '../core/di/serviceKeys';
import { ErrorMonitoringApi } from '../core/services/errorMonitoring/errorMonitoringApi';
import { _logScreenView } from './logScreenView';
import { navigationService } from './navigationService';
import { RootStack } from './rootStack';

const sendNewLoggingEvent = jest.fn();
// Registered on import, ahead of the first move, so that the log entries end up in the mock.
diContainer.register(ServiceKeys.SendNewLoggingEvent, () => sendNewLoggingEvent);

/**
 * The methods can be taken off the service because they are plain functions that share module
 * variables and don't use `this`.
 */
const { navigate, replace, goBack, pop, popToTop, getState } = navigationService;
const Tab = createBottomTabNavigator();

/**
 * Read when Tabs renders, so a test has to change it before start().
 */
let areDealsOn = true;
const Tabs = () => (
  <Tab.Navigator screenOptions={{ animation: 'none' }}>
    <Tab.Screen name="Home">{() => <Text>home</Text>}</Tab.Screen>
    {areDealsOn && <Tab.Screen name="FlashSalesScreen">{() => <Text>deals</Text>}</Tab.Screen>}
  </Tab.Navigator>
);

/**
 * The default logger does nothing, which keeps real analytics out of the tests that don't look at
 * screen views.
 */
async function start(screenViews: (routeName: string) => void = () => undefined) {
  const registerNavigationContainer = jest.fn();
  await renderWithProviders(
    <NavigationContainer
      ref={navigationService.navigationRef}
      onReady={() =>
        navigationService.onReady({ getNavigationInstrumentation: () => ({ registerNavigationContainer }) })
      }
      onStateChange={(state) => navigationService.onStateChange(state, screenViews)}
    >
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="MainBottomTab" component={Tabs} />
        <RootStack.Screen name="ProfileScreen">{() => <Text>profile</Text>}</RootStack.Screen>
        <RootStack.Screen name="BookingsTimelineScreen">
          {({ route }) => <Text>{`trip ${route.params.bookingId}`}</Text>}
        </RootStack.Screen>
        <RootStack.Screen name="ChangePasswordScreen">{() => <Text>password</Text>}</RootStack.Screen>
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  // Also proves that onReady has run, so each test that starts this way can navigate from here on.
  expect(registerNavigationContainer).toHaveBeenCalledWith(navigationService.navigationRef);
}

const openRoutes = () => getState()?.routes.map(({ name }) => name);
/**
 * The properties are the fourth argument of the logging call.
 */
const logged = () => sendNewLoggingEvent.mock.calls.map(([, , , properties]) => properties);

beforeEach(() => {
  jest.clearAllMocks();
});

test('a move before the app can navigate is logged and never made up for', async () => {
  navigate('BookingsTimelineScreen', { bookingId: 1 });
  goBack();
  replace('ProfileScreen');
  // Three moves leave two entries because replace doesn't log. goBack does: its early return needs
  // a container that can't go back, and here there is none.
  expect(logged()).toEqual([
    { directionType: 'forward', newScreen: 'BookingsTimelineScreen', params: { bookingId: 1 } },
    { directionType: 'back' },
  ]);
  await start();
  expect(openRoutes()).toEqual(['MainBottomTab']);
});

test('a screen that is open already is gone back to', async () => {
  await start();
  await act(async () => navigate('BookingsTimelineScreen', { bookingId: 1 }));
  await act(async () => navigate('ProfileScreen'));
  await act(async () => navigate('BookingsTimelineScreen', { bookingId: 2 }));
  // The move pops back to the open booking: ProfileScreen is closed and the existing route takes
  // the new bookingId, 2.
  expect(openRoutes()).toEqual(['MainBottomTab', 'BookingsTimelineScreen']);
  expect(screen.getByText('trip 2')).toBeOnTheScreen();
});

test('a tab opens from any screen, and nothing stays above it', async () => {
  await start();
  await act(async () => navigate('ProfileScreen'));
  await act(async () => navigate('FlashSalesScreen'));
  expect(openRoutes()).toEqual(['MainBottomTab']);
  expect(screen.getByText('deals')).toBeOnTheScreen();
  // The log names the tab that was asked for, although the action itself goes to MainBottomTab
  // with the tab as its nested screen.
  expect(logged().at(-1)).toEqual({ directionType: 'forward', newScreen: 'FlashSalesScreen' });
});

test('a move to a screen that isn’t there changes nothing and is reported', async () => {
  areDealsOn = false;
  const report = jest.spyOn(ErrorMonitoringApi.getInstance(), 'recordErrorByName').mockResolvedValue();
  await start();
  await act(async () => {
    // Puts a screen above the tabs, so the missing tab has to be noticed from the tabs' state
    // further down the stack.
    expect(navigate('ProfileScreen')).toBe(true);
  });
  await act(async () => {
    // Both names are valid route types, but the tab is switched off and start() registers no
    // HotelResults.
    expect([navigate('FlashSalesScreen'), navigate('HotelResults')]).toEqual([false, false]);
  });
  areDealsOn = true;
  expect(openRoutes()).toEqual(['MainBottomTab', 'ProfileScreen']);
  expect(report.mock.calls.map(([, attributes]) => attributes)).toEqual([
    { screen: 'FlashSalesScreen' },
    { screen: 'HotelResults' },
  ]);
});

test('going back closes one screen, all of them, or nothing on the first', async () => {
  await start();
  for (const back of [goBack, pop, popToTop]) {
    await act(async () => navigate('ProfileScreen'));
    // Replacing keeps the stack at two routes, so closing one screen and closing all of them end
    // in the same place.
    await act(async () => replace('ChangePasswordScreen'));
    expect(openRoutes()).toEqual(['MainBottomTab', 'ChangePasswordScreen']);
    await act(async () => back());
    expect(openRoutes()).toEqual(['MainBottomTab']);
  }
  sendNewLoggingEvent.mockClear();
  await act(async () => {
    goBack();
    pop();
    popToTop();
  });
  expect(openRoutes()).toEqual(['MainBottomTab']);
  // On the first screen goBack returns before it logs, while pop and popToTop log without moving:
  // three calls, two entries.
  expect(logged()).toEqual([{ directionType: 'back' }, { directionType: 'reset' }]);
});

test('every new screen is viewed once, the first one not at all', async () => {
  const screenViews = jest.fn();
  await start(screenViews);
  await act(async () => navigate('BookingsTimelineScreen', { bookingId: 1 }));
  await act(async () => navigate('BookingsTimelineScreen', { bookingId: 2 }));
  await act(async () => popToTop());
  // The second booking has the same route name as the first and isn't viewed again. Home was
  // remembered in onReady, so it counts only on the return to it.
  expect(screenViews.mock.calls).toEqual([['BookingsTimelineScreen'], ['Home']]);
});

// 'Home' is skipped because the list holds it as NavigationRouteNames.HomeTab.
test.each([
  ['FlightCartWebView', 1],
  ['HotelDetailGeneralI|nfo', 1],
  ['FlightCartFareScreen', 0],
  ['Home', 0],
])('the screen view of %s is logged here %i times', (routeName, times) => {
  const analytics = { logScreenView: jest.fn() };
  _logScreenView(routeName, analytics);
  expect(analytics.logScreenView.mock.calls).toEqual(Array(times).fill([routeName, routeName]));
});

/** Only compiled: what must not compile. */
const _compileErrors = () => {
  // @ts-expect-error: no such route
  navigate('NoScreen');
  // @ts-expect-error: the booking is missing
  navigate('BookingsTimelineScreen');
  // @ts-expect-error: a booking is a number
  navigate('BookingsTimelineScreen', { bookingId: '1' });
};
