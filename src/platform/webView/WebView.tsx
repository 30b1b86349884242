import { useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView as DeviceWebView, type WebViewProps as DeviceWebViewProps } from 'react-native-webview';
import { Color } from '../../ui/tokens/color';
import { getSandboxAddress, resolveAddress, restoreAddress } from '../address';
import { FORM_SENT, FORM_TELLER } from './formTeller';
import { openForPage } from './openForPage';
import type { WebViewProps } from './webViewTypes';

/** The device's web view would ask the system first, which knows of few other apps. */
const EVERY_ADDRESS = ['*'];
/** Android tells of a failure before its own page stands there. Until then back would lead one page too far. */
const FAILED_PAGE_MS = 300;
const PAGE_ADDRESS = /^(?:https?|about|blob|data):/i;

/** Address rules look at the production address, whatever was really opened. */
function restored<E extends { nativeEvent: { url: string } }>(handler: ((event: E) => void) | undefined) {
  return (event: E) =>
    handler?.({
      ...event,
      nativeEvent: { ...event.nativeEvent, url: restoreAddress(event.nativeEvent.url) },
    });
}

export function WebView({ ref, source, ...properties }: WebViewProps) {
  const isIos = Platform.OS === 'ios';
  /** Android calls even a telephone number loaded that the page has handed over. */
  const isPage = (url: string) => isIos || PAGE_ADDRESS.test(url);
  const device = useRef<DeviceWebView>(null);
  const pageAddress = useRef(source.uri);
  const failedAt = useRef(0);
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => device.current?.injectJavaScript(script),
    goBack: () => {
      setTimeout(() => device.current?.goBack(), failedAt.current + FAILED_PAGE_MS - Date.now());
    },
  }));

  /** A web view that has lost its page is of no use any more. */
  const [life, setLife] = useState(0);
  const onPageLost = () => {
    if (properties.onPageLost?.() ?? true) {
      setLife(life + 1);
    }
  };

  const shouldStart: DeviceWebViewProps['onShouldStartLoadWithRequest'] = (request) => {
    if (!PAGE_ADDRESS.test(request.url)) {
      // Mail, telephone and other apps.
      const isPage = request.isTopFrame !== false;
      openForPage(request.url, isPage && properties.mayOpenApps?.(pageAddress.current) === true);
      return false;
    }
    // A frame inside the page is the page's own business. Only iOS asks about those, and says so.
    if (request.isTopFrame === false) {
      return true;
    }
    const sendsForm = /^form/.test(request.navigationType ?? '');
    return properties.onShouldStartLoadWithRequest?.({ url: restoreAddress(request.url), sendsForm }) ?? true;
  };

  return (
    <DeviceWebView
      {...properties}
      key={life}
      ref={device}
      source={{ ...source, uri: resolveAddress(source.uri) }}
      injectedJavaScriptBeforeContentLoaded={
        isIos
          ? properties.injectedJavaScriptBeforeContentLoaded
          : [properties.injectedJavaScriptBeforeContentLoaded, FORM_TELLER].join('\n')
      }
      originWhitelist={EVERY_ADDRESS}
      webviewDebuggingEnabled={false}
      setSupportMultipleWindows={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      androidLayerType="hardware"
      // iOS keeps a web view's cookies where nothing else can clear them.
      incognito={isIos}
      // Android puts a page of its own in place of one that fails, iOS leaves the one before.
      renderError={() => <View style={!isIos && [StyleSheet.absoluteFill, styles.failedPage]} />}
      onLoadStart={(event) => {
        // Android also tells of moves inside a page, which have no end.
        if (isIos || event.nativeEvent.loading) {
          restored(properties.onLoadStart)(event);
        }
      }}
      onLoad={(event) => {
        if (isPage(event.nativeEvent.url)) {
          restored(properties.onLoad)(event);
        }
      }}
      onLoadEnd={restored(properties.onLoadEnd)}
      onLoadProgress={restored(properties.onLoadProgress)}
      onError={(event) => {
        failedAt.current = Date.now();
        restored(properties.onError)(event);
      }}
      onHttpError={restored(properties.onHttpError)}
      onContentProcessDidTerminate={onPageLost}
      onRenderProcessGone={onPageLost}
      onMessage={({ nativeEvent }) => {
        if (!isIos && nativeEvent.data === FORM_SENT) {
          // It is on its way already, whatever the answer.
          properties.onShouldStartLoadWithRequest?.({ url: pageAddress.current, sendsForm: true });
          return;
        }
        // Android names the sender's host only, and every page of the sandbox has the same one.
        const isFromSandbox = nativeEvent.url === getSandboxAddress();
        const url = isFromSandbox ? pageAddress.current : restoreAddress(nativeEvent.url);
        properties.onMessage?.({ nativeEvent: { ...nativeEvent, url } });
      }}
      onNavigationStateChange={(state) => {
        if (isPage(state.url)) {
          pageAddress.current = restoreAddress(state.url);
          properties.onNavigationStateChange?.({ ...state, url: pageAddress.current });
        }
      }}
      onShouldStartLoadWithRequest={shouldStart}
    />
  );
}

const styles = StyleSheet.create({ failedPage: { backgroundColor: Color.gray0 } });
