import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView as DeviceWebView } from 'react-native-webview';
import { resolveAddress, restoreAddress } from '../address';
import type { WebViewProps } from './webViewTypes';

/** Address rules look at the production address, whatever was really opened. */
function restored<E extends { nativeEvent: { url: string } }>(handler: ((event: E) => void) | undefined) {
  return (event: E) =>
    handler?.({
      ...event,
      nativeEvent: { ...event.nativeEvent, url: restoreAddress(event.nativeEvent.url) },
    });
}

export function WebView({ ref, source, ...properties }: WebViewProps) {
  const device = useRef<DeviceWebView>(null);
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => device.current?.injectJavaScript(script),
    goBack: () => device.current?.goBack(),
  }));
  return (
    <DeviceWebView
      {...properties}
      ref={device}
      source={{ ...source, uri: resolveAddress(source.uri) }}
      webviewDebuggingEnabled={false}
      setSupportMultipleWindows={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      androidLayerType="hardware"
      // iOS keeps a web view's cookies where nothing else can clear them.
      incognito={Platform.OS === 'ios'}
      onLoadStart={restored(properties.onLoadStart)}
      onLoad={restored(properties.onLoad)}
      onLoadEnd={restored(properties.onLoadEnd)}
      onLoadProgress={restored(properties.onLoadProgress)}
      onError={restored(properties.onError)}
      onHttpError={restored(properties.onHttpError)}
      onMessage={restored(properties.onMessage)}
      onNavigationStateChange={(state) =>
        properties.onNavigationStateChange?.({ ...state, url: restoreAddress(state.url) })
      }
      onShouldStartLoadWithRequest={({ url }) =>
        properties.onShouldStartLoadWithRequest?.({ url: restoreAddress(url) }) ?? true
      }
    />
  );
}
