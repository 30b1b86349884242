import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewState = {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward?: boolean;
  /** What opens a page that begins to load. The browser doesn't tell. */
  navigationType?: string;
};
type WebViewEvent<Details = object> = { nativeEvent: WebViewState & Details };

export type WebViewNavigationEvent = WebViewEvent;
/** Its address is that of the page, or of the frame inside it, that speaks. */
type WebViewMessageEvent = WebViewEvent<{ data: string }>;
type WebViewProgressEvent = WebViewEvent<{ progress: number }>;
/** No answer came. */
export type WebViewErrorEvent = WebViewEvent<{ code: number; description: string }>;
/** An answer came with an error status. */
export type WebViewHttpErrorEvent = WebViewEvent<{ statusCode: number; description: string }>;
/** Opening another address in place of a form that is on its way would lose what it says. */
export type WebViewRequest = { url: string; sendsForm?: boolean };

/** What the owner of a web view can do with the page. */
export type WebViewHandle = { injectJavaScript: (script: string) => void; goBack: () => void };

/** The properties of the phones' web view that the app uses. The browser's stand-in takes the same ones. */
export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  /** Its headers go with the first request only. */
  source: { uri: string; headers?: Record<string, string> };
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Runs each time a page has loaded. */
  injectedJavaScript?: string;
  injectedJavaScriptObject?: object;
  /** Whether a page may start other apps without a question. Mail and telephone are always allowed. */
  mayOpenApps?: (pageAddress: string) => boolean;
  contentInset?: { bottom: number };
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLoadStart?: (event: WebViewNavigationEvent) => void;
  onLoad?: (event: WebViewNavigationEvent) => void;
  onLoadEnd?: (event: WebViewNavigationEvent) => void;
  onLoadProgress?: (event: WebViewProgressEvent) => void;
  onError?: (event: WebViewErrorEvent) => void;
  onHttpError?: (event: WebViewHttpErrorEvent) => void;
  onMessage?: (event: WebViewMessageEvent) => void;
  onNavigationStateChange?: (state: WebViewState) => void;
  onShouldStartLoadWithRequest?: (request: WebViewRequest) => boolean;
  /** A phone short of memory ends pages that are out of sight. Tells whether the source is opened anew: by default. */
  onPageLost?: () => boolean;
};
