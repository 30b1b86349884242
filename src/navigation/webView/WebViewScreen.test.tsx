import '../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { webView } from '../../../testing/playedWebView';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { alert } from '../../platform/alert';
import { remoteConfiguration } from '../../platform/remoteConfiguration';
import { navigationService } from '../navigationService';
import { RootStack } from '../rootStack';
import { CloseUrlParameters, WebViewAuthRequirement, WebViewParameters } from '../webViewParameters';
import { WebViewGroup } from './WebViewGroup';

jest.mock('../../platform/webView/WebView', () => jest.requireActual('../../../testing/playedWebView'));

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const showAlert = jest.spyOn(alert, 'show').mockReturnValue();
const onCloseUrlReached = jest.fn();

const open = (path: string) =>
  act(async () =>
    navigationService.navigate('WebViewScreen', {
      webViewParams: new WebViewParameters(
        `https://www.vantoro.example/${path}`,
        'Hotels',
        true,
        null,
        new CloseUrlParameters('checkout/orders', 'purchase_ended', 'hotel', onCloseUrlReached),
        null,
        WebViewAuthRequirement.NotAuthenticated,
      ),
    }),
  );

const state = (path: string, loading: boolean, canGoBack = false) => ({
  url: `https://www.vantoro.example/${path}`,
  title: '',
  loading,
  canGoBack,
});

const start = (path: string, canGoBack = false) =>
  act(async () => {
    const nativeEvent = state(path, true, canGoBack);
    webView.page?.onLoadStart?.({ nativeEvent });
    webView.page?.onNavigationStateChange?.(nativeEvent);
  });
const end = (path: string, canGoBack = false) =>
  act(async () => {
    const nativeEvent = state(path, false, canGoBack);
    webView.page?.onLoadEnd?.({ nativeEvent });
    webView.page?.onNavigationStateChange?.(nativeEvent);
  });
const sendForm = (path: string) =>
  act(async () => webView.page?.onShouldStartLoadWithRequest?.({ ...state(path, true), sendsForm: true }));
const say = (action: string, url = 'https://www.vantoro.example') =>
  act(async () =>
    webView.page?.onMessage?.({
      nativeEvent: { ...state('search', false), url, data: JSON.stringify({ action }) },
    }),
  );
const back = () => act(async () => navigationService.goBack());
const searchAgain = async () => {
  await start('search');
  await end('search');
};
const isOpen = () => navigationService.getState()?.routes.length === 2;

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));

beforeEach(async () => {
  jest.clearAllMocks();
  webView.page = undefined;
  await renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="MainBottomTab">{() => <Text>home</Text>}</RootStack.Screen>
        {WebViewGroup(RootStack)}
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  await open('search');
  await act(async () => undefined);
});

test('the first page can be left while it loads, a later one not', async () => {
  expect(webView.page?.source.uri).toMatch(/^https:\/\/www\.vantoro\.example\/search\?consents=25/);
  await start('search');
  expect(screen.getByTestId('WebViewFullScreenLoader')).toBeOnTheScreen();
  await end('search');
  expect(screen.queryByTestId('WebViewFullScreenLoader')).toBeNull();
  await start('hotel', true);
  await back();
  expect(isOpen()).toBe(true);
  expect(webView.controls.goBack).not.toHaveBeenCalled();
  await end('hotel', true);
  await back();
  expect(webView.controls.goBack).toHaveBeenCalledTimes(1);
  await start('search');
  await end('search');
  await back();
  expect(isOpen()).toBe(false);
});

test.each([
  ['WYDEX_WIDGET_ACTIVATED', 'APP_NAVIGATION_BACK', () => say('WYDEX_WIDGET_CLOSED')],
  ['WYDEX_HEADER_ACTIVATED', 'APP_HEADER_CANCEL', () => say('WYDEX_HEADER_CLOSED')],
  // A search from the page's own form opens the next page without a word.
  ['WYDEX_WIDGET_ACTIVATED', 'APP_NAVIGATION_BACK', searchAgain],
])('back closes what the page has opened: %s', async (opened, message, close) => {
  await end('search');
  await say(opened);
  await back();
  expect(isOpen()).toBe(true);
  expect(webView.controls.injectJavaScript).toHaveBeenCalledWith(expect.stringContaining(message));
  await close();
  await back();
  expect(isOpen()).toBe(false);
});

test('neither another site nor a move inside the page holds the traveller back', async () => {
  await end('search');
  await act(async () => webView.page?.onLoadStart?.({ nativeEvent: state('search#map', false) }));
  await say('WYDEX_WIDGET_ACTIVATED', 'https://ads.other.org');
  await back();
  expect(isOpen()).toBe(false);
});

test('a link leads elsewhere, whatever the page has open', async () => {
  await end('hotel', true);
  await say('WYDEX_WIDGET_ACTIVATED');
  await act(async () => navigationService.navigate('Home'));
  expect(isOpen()).toBe(false);
  expect(webView.controls.goBack).not.toHaveBeenCalled();
});

test.each([
  ['was opened', () => start('checkout/payment')],
  [
    'another one has become',
    () => act(async () => webView.page?.onLoad?.({ nativeEvent: state('search', false) })),
  ],
])('a link opens its page over a payment page that %s, and back leads there', async (_, lead) => {
  await lead();
  await end('checkout/payment');
  await sendForm('checkout/payment');
  await act(async () => navigationService.popToTop());
  await open('inspiration');
  expect(webView.page?.source.uri).toContain('/inspiration');
  expect(navigationService.getState()?.routes).toHaveLength(3);
  await back();
  expect(isOpen()).toBe(true);
});

test('a search in the page that fails is no payment', async () => {
  await searchAgain();
  await sendForm('search');
  await start('search');
  const nativeEvent = { ...state('search', true), statusCode: 500, description: '' };
  await act(async () => webView.page?.onHttpError?.({ nativeEvent }));
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Your booking may have gone through')).toBeNull();
});

test('a page that has gone silent can be left after a while', async () => {
  await searchAgain();
  jest.useFakeTimers();
  await start('hotel');
  await back();
  expect(isOpen()).toBe(true);
  await act(async () => jest.advanceTimersByTime(30_000));
  jest.useRealTimers();
  await back();
  expect(isOpen()).toBe(false);
});

test('a purchase ends once, and then only "Done" leads on', async () => {
  await end('search');
  await start('checkout/orders/7', true);
  await end('checkout/orders/7', true);
  await start('checkout/orders/7', true);
  await end('checkout/orders/7', true);
  expect(log.mock.calls.filter(([name]) => name === 'purchase_ended')).toEqual([
    ['purchase_ended', { category: 'hotel' }],
  ]);
  expect(onCloseUrlReached).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText('Done'));
  expect(isOpen()).toBe(false);
  expect(webView.controls.goBack).not.toHaveBeenCalled();
});

test('the page that follows a purchase has a way back', async () => {
  await start('checkout/orders/7');
  await end('checkout/orders/7');
  expect(screen.queryByRole('button', { name: /back/i })).toBeNull();
  await open('holidays');
  expect(screen.queryByText('Done')).toBeNull();
  expect(screen.getByRole('button', { name: /back/i })).toBeOnTheScreen();
});

test.each([
  [true, "We've hit some turbulence"],
  [false, "We can't show this offline"],
])('a page that fails closes with a word, online: %s', async (hasConnection, title) => {
  diContainer.get(ServiceKeys.NetworkStore).setState({ hasConnection });
  await act(async () =>
    webView.page?.onHttpError?.({
      nativeEvent: { ...state('search', true), statusCode: 500, description: '' },
    }),
  );
  expect(showAlert.mock.calls).toEqual([[expect.objectContaining({ title })]]);
  expect(isOpen()).toBe(false);
});

test('a page of another site is opened without the brand’s cookies', async () => {
  const url = 'https://pay.bank.example/orders/1';
  expect(webView.page?.source.headers?.Cookie).toContain('c_m_a=true');
  expect(webView.page?.onShouldStartLoadWithRequest?.({ url, sendsForm: true })).toBe(true);
  await act(async () => {
    expect(webView.page?.onShouldStartLoadWithRequest?.({ url })).toBe(false);
  });
  expect(webView.page?.source).toEqual({
    uri: expect.stringMatching(/^https:\/\/pay\.bank\.example\/orders\/1\?web_tracking=false/),
    headers: undefined,
  });
});
