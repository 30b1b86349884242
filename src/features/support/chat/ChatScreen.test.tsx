import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { webView } from '../../../../testing/playedWebView';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { ErrorMonitoringApi } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { linkOpener } from '../../../platform/linkOpener';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import ChatScreen from './ChatScreen';

jest.mock('../../../platform/webView/WebView', () => jest.requireActual('../../../../testing/playedWebView'));

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const record = jest.spyOn(ErrorMonitoringApi.getInstance(), 'recordErrorByName').mockResolvedValue();
const openOutside = jest.spyOn(linkOpener, 'open').mockResolvedValue();

const CHAT = 'https://content.vantoro.example/s?email=giulia@rossi.example';
const TERMS = 'https://www.vantoro.example/terms';
const event = (url: string, canGoBack: boolean, loading = false) => ({
  nativeEvent: { url, title: url, loading, canGoBack, canGoForward: false },
});
const load = (url = CHAT, canGoBack = false) =>
  act(async () => {
    webView.page?.onNavigationStateChange?.(event(url, canGoBack, true).nativeEvent);
    webView.page?.onLoad?.(event(url, canGoBack));
    webView.page?.onLoadEnd?.(event(url, canGoBack));
    webView.page?.onNavigationStateChange?.(event(url, canGoBack).nativeEvent);
  });
const refuse = (url = CHAT, canGoBack = false) =>
  act(async () => {
    const { nativeEvent } = event(url, canGoBack);
    webView.page?.onHttpError?.({ nativeEvent: { ...nativeEvent, statusCode: 500, description: 'down' } });
    webView.page?.onLoad?.({ nativeEvent });
    webView.page?.onLoadEnd?.({ nativeEvent });
  });
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
/** The element and its picture share the id. */
const pressHeader = (id: string) => act(async () => fireEvent.press(screen.getAllByTestId(id)[0]));
const responses = () =>
  log.mock.calls.flatMap(([name, parameters]) =>
    name === 'chat_response' ? [`${parameters?.event_action} ${parameters?.event_label}`] : [],
  );
const isOpen = () => navigationService.getState()?.routes.length === 2;

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));

beforeEach(async () => {
  jest.clearAllMocks();
  webView.page = undefined;
  await renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="MainBottomTab">{() => <Text>home</Text>}</RootStack.Screen>
        <RootStack.Screen name="ChatScreen" component={ChatScreen} />
        <RootStack.Screen name="FavouritesHotelsScreen">{() => <Text>favourites</Text>}</RootStack.Screen>
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationService.navigate('ChatScreen', { entryPoint: 'Need_Help' }));
});

test('back asks first, and the page hears that the chat is over before it goes', async () => {
  await load();
  expect(screen.queryByTestId('ChatFullScreenLoader')).toBeNull();
  await act(async () => navigationService.goBack());
  expect(isOpen()).toBe(true);
  await press('Cancel');
  await pressHeader('HeaderBackCross');
  expect(webView.controls.injectJavaScript).not.toHaveBeenCalled();

  jest.useFakeTimers();
  try {
    await fireEvent.press(screen.getByTestId('ChatPrimaryCTA'));
    expect(webView.controls.injectJavaScript).toHaveBeenCalledWith(
      expect.stringContaining('chatClosedByCostumer'),
    );
    await act(async () => jest.advanceTimersByTime(100));
    expect(isOpen()).toBe(true);
    await act(async () => jest.advanceTimersByTime(100));
    expect(isOpen()).toBe(false);
  } finally {
    jest.useRealTimers();
  }
});

test('a link elsewhere is followed once the page knows that the chat is over', async () => {
  await load();
  const openRoutes = () => navigationService.getState()?.routes.map(({ name }) => name);
  jest.useFakeTimers();
  try {
    await act(async () => navigationService.popToTop());
    expect(webView.controls.injectJavaScript).toHaveBeenCalledTimes(1);
    expect(isOpen()).toBe(true);
    await act(async () =>
      navigationService.navigate('FavouritesHotelsScreen', { internalCityId: 1, cityName: 'Rome' }),
    );
    await act(async () => jest.advanceTimersByTime(150));
    expect(openRoutes()).toEqual(['MainBottomTab', 'FavouritesHotelsScreen']);

    await act(async () => navigationService.navigate('ChatScreen', { entryPoint: 'Need_Help' }));
    await act(async () => navigationService.popToTop());
    await act(async () => jest.advanceTimersByTime(150));
    expect(openRoutes()).toEqual(['MainBottomTab']);
  } finally {
    jest.useRealTimers();
  }
});

test('a chat that fails begins anew, and the report keeps the traveller out', async () => {
  await refuse();
  expect(responses()).toEqual(['chat_open error']);
  expect(record.mock.calls).toEqual([['ChatContainerHttpError', { data: expect.any(String) }]]);
  expect(JSON.stringify(record.mock.calls)).toContain('content.vantoro.example/s');
  expect(JSON.stringify(record.mock.calls)).not.toContain('giulia');
  await press('Retry');
  await load();
  expect(responses()).toEqual(['chat_open error']);
});

test('terms open in the chat; when they fail, the way leads back to it', async () => {
  await load();
  await load(TERMS, true);
  await pressHeader('HeaderBackArrow');
  expect(webView.controls.goBack).toHaveBeenCalled();
  expect(screen.getByTestId('ChatFullScreenLoader')).toBeOnTheScreen();
  await load();
  await refuse(TERMS, true);
  expect(responses()).toEqual([
    'chat_open success',
    'terms_and_conditions success',
    'terms_and_conditions error',
  ]);
  await press('Go back');
  await refuse();
  expect(screen.getByText('Retry')).toBeOnTheScreen();
  expect(responses()).toHaveLength(3);
  await pressHeader('HeaderBackCross');
  expect(isOpen()).toBe(false);
});

test('marked links open outside the app', async () => {
  const ask = (url: string) => webView.page?.onShouldStartLoadWithRequest?.({ url });
  expect(ask(TERMS)).toBe(true);
  expect(ask('https://www.vantoro.example/help?a=1&redirect-to-browser')).toBe(false);
  expect(openOutside.mock.calls).toEqual([['https://www.vantoro.example/help?a=1']]);
});
