import type { WebViewProps } from '../src/platform/webView/webViewTypes';

/**
 * Stands for the phone's web view. Tests play the events of its page, and hear what the app asks of it:
 *
 * jest.mock('…/platform/webView/WebView', () => jest.requireActual('…/testing/playedWebView'));
 */
export const webView = {
  page: undefined as Omit<WebViewProps, 'ref'> | undefined,
  controls: { injectJavaScript: jest.fn(), goBack: jest.fn() },
};

export function WebView({ ref, ...properties }: WebViewProps) {
  webView.page = properties;
  if (ref && typeof ref === 'object') {
    ref.current = webView.controls;
  }
  return null;
}
