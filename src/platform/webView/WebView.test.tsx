import { act, render } from '@testing-library/react-native';
import { createRef, type Ref } from 'react';
import { Platform } from 'react-native';
import type { WebViewProps as DeviceWebViewProps } from 'react-native-webview';
import { linkOpener } from '../linkOpener';
import { FORM_SENT } from './formTeller';
import { WebView } from './WebView';
import type { WebViewHandle } from './webViewTypes';

let device: DeviceWebViewProps & { ref?: Ref<unknown> } = {};
let mockOpened = 0;
jest.mock('react-native-webview', () => ({
  WebView: (properties: DeviceWebViewProps) => {
    device = properties;
    jest.requireActual('react').useState(() => {
      mockOpened += 1;
    });
    return null;
  },
}));

const open = jest.spyOn(linkOpener, 'open').mockResolvedValue();

/** The app, when asked, refuses. */
test.each([
  ['the next page', 'https://a.b/', true, 'click', false, { url: 'https://a.b/', sendsForm: false }],
  ['a form', 'https://a.b/', true, 'formsubmit', false, { url: 'https://a.b/', sendsForm: true }],
  ['a frame inside the page', 'https://bank.org/orders/', false, 'other', true, undefined],
  ['a frame without an address', 'about:srcdoc', false, 'other', true, undefined],
  ['a telephone number', 'tel:+34600000000', true, 'click', false, undefined],
] as const)('who decides on %s', async (_name, url, isTopFrame, navigationType, starts, asked) => {
  const onShouldStartLoadWithRequest = jest.fn(() => false);
  await render(
    <WebView source={{ uri: 'https://a.b/' }} onShouldStartLoadWithRequest={onShouldStartLoadWithRequest} />,
  );
  const page = { title: '', loading: false, canGoBack: false, canGoForward: false, lockIdentifier: 1 };
  const answer = device.onShouldStartLoadWithRequest?.({ ...page, url, isTopFrame, navigationType });
  expect(answer).toBe(starts);
  expect(onShouldStartLoadWithRequest.mock.calls).toEqual(asked ? [[asked]] : []);
  expect(open.mock.calls).toEqual(url.startsWith('tel:') ? [[url]] : []);
  open.mockClear();
});

test.each([
  ['https://brand.example/', 'intent:#Intent;end', true, true],
  ['https://bank.example/', 'intent:#Intent;end', true, false],
  ['https://brand.example/', 'cvtwidget://booking', false, false],
  ['https://bank.example/', 'mailto:help@bank.example', true, true],
])('a page of %s opens %s (from the page itself: %s): %s', async (page, url, isTopFrame, opens) => {
  await render(
    <WebView source={{ uri: page }} mayOpenApps={(address) => address === 'https://brand.example/'} />,
  );
  const state = { title: '', loading: false, canGoBack: false, canGoForward: false, lockIdentifier: 1 };
  device.onShouldStartLoadWithRequest?.({ ...state, url, isTopFrame, navigationType: 'other' });
  expect(open.mock.calls).toEqual(opens ? [[url]] : []);
  open.mockClear();
});

test('Android hears of a form from the page itself, while it is on its way', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  const onShouldStartLoadWithRequest = jest.fn(() => true);
  const onMessage = jest.fn();
  const uri = 'https://pay.example/cart';
  await render(<WebView source={{ uri }} {...{ onMessage, onShouldStartLoadWithRequest }} />);
  const page = { title: '', loading: false, canGoBack: false, canGoForward: false, lockIdentifier: 0 };
  // The page's telephone number was tapped before.
  device.onNavigationStateChange?.({ ...page, url: 'tel:+34600000000', navigationType: 'other' });
  expect(device.injectedJavaScriptBeforeContentLoaded).toContain(FORM_SENT);
  const nativeEvent = { url: 'https://pay.example', data: FORM_SENT };
  device.onMessage?.({ nativeEvent } as Parameters<NonNullable<DeviceWebViewProps['onMessage']>>[0]);
  expect(onShouldStartLoadWithRequest.mock.calls).toEqual([[{ url: uri, sendsForm: true }]]);
  expect(onMessage).not.toHaveBeenCalled();
  system.restore();
});

test.each([
  [undefined, 2],
  [() => false, 1],
])('a page that the phone has ended is opened anew, unless the app refuses', async (onPageLost, times) => {
  mockOpened = 0;
  await render(<WebView source={{ uri: 'https://a.b/' }} onPageLost={onPageLost} />);
  await act(async () =>
    device.onRenderProcessGone?.({} as Parameters<NonNullable<DeviceWebViewProps['onRenderProcessGone']>>[0]),
  );
  expect(mockOpened).toBe(times);
});

test('back waits until a page that has failed is in the history', async () => {
  jest.useFakeTimers();
  const handle = createRef<WebViewHandle>();
  await render(<WebView ref={handle} source={{ uri: 'https://a.b/' }} />);
  const goBack = jest.fn();
  Object.assign(device.ref ?? {}, { current: { goBack } });
  device.onError?.({ nativeEvent: { url: 'https://a.b/pay' } } as Parameters<
    NonNullable<DeviceWebViewProps['onError']>
  >[0]);
  handle.current?.goBack();
  jest.advanceTimersByTime(200);
  expect(goBack).not.toHaveBeenCalled();
  jest.advanceTimersByTime(100);
  expect(goBack).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
