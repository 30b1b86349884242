import '../../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { webView } from '../../../../../testing/playedWebView';
import { renderWithProviders } from '../../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../../core/config/firebaseDefaultRemoteConfig';
import { AnalyticsTrackerApi } from '../../../../core/services/analytics/analyticsTrackerApi';
import { localDeviceUtility } from '../../../../core/services/device/localDeviceUtility';
import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { areOtherTripsExpected } from '../../../../core/stores/expectOtherTrips';
import { flightStore } from '../../../../core/stores/flightStore';
import { trelmoDistributedSessionService } from '../../../../core/user/session/trelmoDistributedSessionService';
import { navigationService } from '../../../../navigation/navigationService';
import { RootStack } from '../../../../navigation/rootStack';
import { isPaymentUnderWay } from '../../../../navigation/webView/payment/openPayments';
import { alert } from '../../../../platform/alert';
import { remoteConfiguration } from '../../../../platform/remoteConfiguration';
import { CheckoutStep } from '../../store/checkoutStep';
import { flightFunnelStore } from '../../store/flightFunnelStore';
import { FlightCartHeader } from '../header/FlightCartHeader';
import FlightCheckoutCartWebviewScreen from './FlightCheckoutCartWebviewScreen';

jest.mock('../../../../platform/webView/WebView', () =>
  jest.requireActual('../../../../../testing/playedWebView'),
);

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const showAlert = jest.spyOn(alert, 'show').mockReturnValue();
const refresh = jest.spyOn(trelmoDistributedSessionService, 'refreshSession').mockResolvedValue();

const CART = 'https://secure.vantoro.example/hdp/checkout/carts/cart-1';
const ORDER = 'https://secure.vantoro.example/checkout/orders/7';
const event = <D extends object>(url: string, details: D, canGoBack = false) => ({
  nativeEvent: { url, title: '', loading: false, canGoBack, ...details },
});
const load = (url: string, canGoBack = false, sendsForm = false) =>
  act(async () => {
    webView.page?.onShouldStartLoadWithRequest?.({ url, sendsForm });
    webView.page?.onLoadStart?.(event(url, {}));
    webView.page?.onNavigationStateChange?.(event(url, {}, canGoBack).nativeEvent);
    webView.page?.onLoad?.(event(url, {}));
    webView.page?.onLoadEnd?.(event(url, {}));
  });
const pay = () =>
  act(async () => {
    expect(webView.page?.onShouldStartLoadWithRequest?.({ url: CART, sendsForm: true })).toBe(true);
    webView.page?.onLoadStart?.(event(CART, {}));
  });
const back = () => act(async () => navigationService.goBack());
const openScreens = () => navigationService.getState()?.routes.map(({ name }) => name);
const events = () => log.mock.calls.map(([name]) => name);

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(async () => {
  jest.clearAllMocks();
  webView.page = undefined;
  flightStore.setState({ searchId: 'search-1' });
  flightFunnelStore.setState({ checkoutUrl: CART });
  const routes = ['MainBottomTab', 'FlightResults', 'FlightCartFareScreen', 'FlightCartWebView'] as const;
  const Other = () => <Text>other</Text>;
  await renderWithProviders(
    <NavigationContainer
      ref={navigationService.navigationRef}
      initialState={{ index: 3, routes: routes.map((name) => ({ name })) }}
    >
      <RootStack.Navigator
        screenOptions={{ animation: 'none', header: (properties) => <FlightCartHeader {...properties} /> }}
      >
        <RootStack.Screen name="MainBottomTab" component={Other} />
        <RootStack.Screen name="FlightResults" component={Other} />
        <RootStack.Screen name="FlightCartFareScreen" component={Other} />
        <RootStack.Screen name="BookingsScreen" component={Other} />
        <RootStack.Screen
          name="FlightCartWebView"
          component={FlightCheckoutCartWebviewScreen}
          initialParams={{ currentCheckoutStep: CheckoutStep.webview }}
        />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  // The page is asked for with cookies and consents, which have to be read first.
  await waitFor(() => expect(webView.page).toBeDefined());
  await load(CART);
});

test('back leads through the pages first, then to the step before', async () => {
  await load(`${CART}/terms`, true);
  await back();
  expect(webView.controls.goBack).toHaveBeenCalledTimes(1);
  expect(refresh).not.toHaveBeenCalled();
  await load(CART);
  await back();
  expect(openScreens()?.at(-1)).toBe('FlightCartFareScreen');
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('going back in the page is no payment on Android, either, where it opens without a question', async () => {
  const isAndroid = jest.spyOn(localDeviceUtility, 'isAndroid').mockReturnValue(true);
  await back();
  await act(async () => navigationService.navigate('FlightCartWebView'));
  isAndroid.mockRestore();
  await load(CART);
  await load(`${CART}/terms`, true);
  await back();
  await act(async () => {
    webView.page?.onLoadStart?.(event(CART, {}));
    webView.page?.onNavigationStateChange?.(event(CART, {}).nativeEvent);
    webView.page?.onLoad?.(event(CART, {}));
  });
  await back();
  expect(openScreens()?.at(-1)).toBe('FlightCartFareScreen');
});

test.each([
  ['back', back],
  ['Done', () => fireEvent.press(screen.getByText('Done'))],
])('a paid flight is told once, and left by %s for the trips alone', async (_, leave) => {
  await pay();
  // The bank leads back to the order's page.
  await load(`https://bank.example/checkout/orders/confirm?next=${ORDER}`, true);
  expect(events()).not.toContain('flight_thankyou_page_shown');
  await load(ORDER, true);
  await load(`${ORDER}?tab=2`, true);
  expect(log.mock.calls.filter(([name]) => name === 'flight_thankyou_page_shown')).toEqual([
    ['flight_thankyou_page_shown', { searchID: 'search-1', category: 'flight' }],
  ]);
  await leave();
  expect(openScreens()).toEqual(['MainBottomTab', 'BookingsScreen']);
  expect(events()).toContain('thankyou_page_clicked');
  expect(webView.controls.goBack).not.toHaveBeenCalled();
});

test('a payment on its way holds the traveller; once it fails, only the trips are offered', async () => {
  await pay();
  await back();
  expect(openScreens()?.at(-1)).toBe('FlightCartWebView');
  expect(screen.queryByText('Your booking may have gone through')).toBeNull();
  await act(async () => {
    webView.page?.onHttpError?.(event(ORDER, { statusCode: 500, description: '' }));
    webView.page?.onError?.(event(ORDER, { code: -1, description: '' }));
  });
  expect(showAlert).not.toHaveBeenCalled();
  expect(screen.getByText('Your booking may have gone through')).toBeOnTheScreen();
  expect(screen.queryByText('Search again')).toBeNull();
  expect(log).toHaveBeenCalledWith('FlightCartWebViewFailure', { code: '500' });
  expect(areOtherTripsExpected(bookingsStore.getState())).toBe(true);
  expect(isPaymentUnderWay()).toBe(true);
  await back();
  expect(openScreens()).toEqual(['MainBottomTab', 'BookingsScreen']);
  expect(isPaymentUnderWay()).toBe(false);
});

test('a link waits until the bank has finished; back then says that nobody knows', async () => {
  await pay();
  await load('https://bank.example/confirm');
  await act(async () => navigationService.popToTop());
  expect(openScreens()?.at(-1)).toBe('FlightCartWebView');
  expect(webView.page?.source.uri).toContain(CART);
  await load('https://bank.example/help', true);
  await back();
  expect(webView.controls.goBack).toHaveBeenCalledTimes(1);
  await load('https://bank.example/confirm');
  await back();
  expect(screen.getByText('Your booking may have gone through')).toBeOnTheScreen();
});

test('a bank’s page that the phone has ended meanwhile is not opened anew', async () => {
  await load(CART);
  expect(webView.page?.onPageLost?.()).toBe(true);
  await load(CART);
  await pay();
  await load('https://bank.example/confirm');
  await act(async () => expect(webView.page?.onPageLost?.()).toBe(false));
  expect(screen.getByText('Your booking may have gone through')).toBeOnTheScreen();
});

test.each([
  ['stays', true, 0],
  ['is opened again, from the phone’s own page on Android', false, 1],
])('without a connection the page %s, with everything typed into it', async (_, isiOS, steps) => {
  await pay();
  const platform = jest.spyOn(localDeviceUtility, 'isiOS').mockReturnValue(isiOS);
  await act(async () => webView.page?.onError?.(event(CART, { code: -1009, description: '' })));
  platform.mockRestore();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(webView.page?.source.uri).toContain(CART);
  expect(webView.controls.goBack).toHaveBeenCalledTimes(steps);
  expect(screen.queryByText('Your booking may have gone through')).toBeNull();
  await back();
  expect(openScreens()?.at(-1)).toBe('FlightCartFareScreen');
});

test('a payment page that can’t be shown leads back to the step before', async () => {
  await load(`${CART}/terms`, true);
  await act(async () => webView.page?.onShouldStartLoadWithRequest?.({ url: `${CART}/2` }));
  await act(async () =>
    webView.page?.onHttpError?.(event(`${CART}/2`, { statusCode: 500, description: '' }, true)),
  );
  expect(log).toHaveBeenCalledWith('FlightCartWebViewFailure', { code: '500' });
  await fireEvent.press(screen.getByText('Search again'));
  expect(openScreens()?.at(-1)).toBe('FlightCartFareScreen');
});
