import { type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { firebaseRemoteConfiguration } from '../../core/config/firebaseRemoteConfiguration';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { encryptedAuthenticationTokenProvider } from '../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import { encryptedStorageMPTokenProvider } from '../../core/networking/tokens/encryptedStorageMPTokenProvider';
import { sendToDeveloperLog } from '../../core/services/developerLog/sendToDeveloperLog';
import { localDeviceUtility } from '../../core/services/device/localDeviceUtility';
import { getValidCredentials } from '../../core/user/session/getValidCredentials';
import { KeyboardAvoidingArea } from '../../platform/KeyboardAvoidingArea';
import { WebView } from '../../platform/webView/WebView';
import type {
  WebViewErrorEvent,
  WebViewHandle,
  WebViewHttpErrorEvent,
  WebViewNavigationEvent,
  WebViewRequest,
  WebViewState,
} from '../../platform/webView/webViewTypes';
import { ANDROID_HEADER_HEIGHT } from '../../ui/components/header/headerOptions';
import { WebViewAuthRequirement } from '../webViewParameters';
import { cleanWebviewCookies } from './contract/cleanWebviewCookies';
import { ConsentsUrlGenerator } from './contract/consentsUrlGenerator';
import { isBrandSite, mayReceiveCookies } from './contract/cookieDomain';
import { CorvantaCookieGenerator, type WebViewCookie } from './contract/corvantaCookieGenerator';
import { CustomParametersUrlGenerator } from './contract/customParametersUrlGenerator';
import { DefaultWebViewScriptGenerator } from './contract/defaultWebViewScriptGenerator';
import { type InjectedObject, InjectedObjectGenerator } from './contract/injectedObjectGenerator';
import { defaultWebViewProtocols } from './protocols/defaultWebViewProtocols';
import type { WebviewProtocol } from './protocols/webviewProtocol';
import { WrappedWebViewPresenter, type WrappedWebViewView } from './wrappedWebViewPresenter';

export type WrappedWebViewHandle = {
  injectJavaScriptAtRuntime: (script: string) => void;
  goBack: () => void;
  load: (url: string) => void;
};

export type WrappedWebViewProps = {
  ref?: Ref<WrappedWebViewHandle>;
  /** Without the app's own parameters. */
  initialUrl: string;
  manageConsents: boolean;
  customScript: string | null;
  authRequirement?: WebViewAuthRequirement;
  protocols?: readonly WebviewProtocol[];
  bottomInset: number;
  /** Of what stands between the phone's status bar and the page. */
  headerHeight?: number;
  /** The page could not even be asked for. */
  onError?: (error: unknown) => void;
  onWebViewError: (event: WebViewErrorEvent) => void;
  onHttpError: (event: WebViewHttpErrorEvent) => void;
  onLoad?: (event: WebViewNavigationEvent) => void;
  onLoadStart?: (isLoading: boolean, url: string) => void;
  onLoadEnd?: (isLoading: boolean) => void;
  onNavigationStateChange: (state: WebViewState) => void;
  onShouldStartLoadWithRequest?: (request: WebViewRequest) => boolean;
  onActionMessage?: (action: string) => void;
  onPageLost?: () => boolean;
};

function makeConsentsUrlGenerator(): ConsentsUrlGenerator {
  return new ConsentsUrlGenerator(localDeviceUtility, diContainer.get(ServiceKeys.IsFeatureFlagEnabled));
}

function makePresenter(
  view: WrappedWebViewView,
  protocols: readonly WebviewProtocol[],
): WrappedWebViewPresenter {
  const isFeatureFlagEnabled = diContainer.get(ServiceKeys.IsFeatureFlagEnabled);
  return new WrappedWebViewPresenter(
    view,
    new CorvantaCookieGenerator(
      encryptedStorageMPTokenProvider,
      encryptedAuthenticationTokenProvider,
      getValidCredentials,
    ),
    cleanWebviewCookies,
    makeConsentsUrlGenerator(),
    new CustomParametersUrlGenerator(localDeviceUtility, isFeatureFlagEnabled),
    new DefaultWebViewScriptGenerator(),
    new InjectedObjectGenerator(isFeatureFlagEnabled),
    sendToDeveloperLog,
    isFeatureFlagEnabled,
    firebaseRemoteConfiguration,
    [...defaultWebViewProtocols, ...protocols],
  );
}

/** Shows one of the company's pages under the contract that all of them rely on. */
export function WrappedWebView({
  ref,
  headerHeight = ANDROID_HEADER_HEIGHT,
  ...properties
}: WrappedWebViewProps) {
  const { top } = useSafeAreaInsets();
  const latest = useRef(properties);
  latest.current = properties;
  const webView = useRef<WebViewHandle>(null);
  const [url, setUrl] = useState<string>();
  const [webviewCookie, setWebviewCookie] = useState<WebViewCookie>();
  const [script, setInitialScript] = useState<string>();
  const [injectedObject, setInjectedObject] = useState<InjectedObject>();

  const openedUrl = useRef<string>(undefined);
  const load = (address: string) => {
    if (address === openedUrl.current) {
      // The same source again opens nothing: the page itself has to go there, from wherever it is by now.
      webView.current?.injectJavaScript(`window.location.assign(${JSON.stringify(address)});\ntrue;`);
    }
    openedUrl.current = address;
    setUrl(address);
  };

  const [presenter] = useState(() =>
    makePresenter(
      {
        setCookies: setWebviewCookie,
        setInitialScript,
        setInjectedObject,
        load,
        handleMessageAction: (action) => latest.current.onActionMessage?.(action),
      },
      properties.protocols ?? [],
    ),
  );
  const [consentsUrlGenerator] = useState(makeConsentsUrlGenerator);

  useEffect(() => {
    const { initialUrl, manageConsents, customScript, authRequirement, onError } = latest.current;
    void presenter.onStart(
      initialUrl,
      manageConsents,
      customScript,
      authRequirement ?? WebViewAuthRequirement.AuthenticationOptional,
      onError,
    );
  }, [presenter]);

  useImperativeHandle(ref, () => ({
    injectJavaScriptAtRuntime: (script) => webView.current?.injectJavaScript(script),
    goBack: () => webView.current?.goBack(),
    load,
  }));

  // The address may be another site's by now: a rewritten one keeps its host.
  const source = useMemo(
    () =>
      url === undefined
        ? undefined
        : {
            uri: url,
            headers:
              webviewCookie && mayReceiveCookies(url, webviewCookie.domain)
                ? { Cookie: webviewCookie.header }
                : undefined,
          },
    [url, webviewCookie],
  );
  if (!source) {
    return null;
  }
  const isFromBrand = (address: string) =>
    webviewCookie !== undefined && isBrandSite(address, webviewCookie.domain);

  const page = (
    <WebView
      ref={webView}
      source={source}
      injectedJavaScriptBeforeContentLoaded={webviewCookie?.document}
      injectedJavaScript={script}
      injectedJavaScriptObject={injectedObject}
      contentInset={{ bottom: properties.bottomInset }}
      style={{ flex: 1 }}
      onLoadStart={({ nativeEvent }) => properties.onLoadStart?.(nativeEvent.loading, nativeEvent.url)}
      onLoadEnd={({ nativeEvent }) => properties.onLoadEnd?.(nativeEvent.loading)}
      onLoadProgress={({ nativeEvent }) => {
        if (nativeEvent.progress === 1) {
          properties.onLoadEnd?.(false);
        }
      }}
      onLoad={properties.onLoad}
      onError={properties.onWebViewError}
      onHttpError={properties.onHttpError}
      onPageLost={properties.onPageLost}
      mayOpenApps={isFromBrand}
      onMessage={({ nativeEvent }) => presenter.onMessage(nativeEvent.data, isFromBrand(nativeEvent.url))}
      onNavigationStateChange={(state) =>
        properties.onNavigationStateChange({ ...state, url: consentsUrlGenerator.generate(state.url) })
      }
      onShouldStartLoadWithRequest={(request) => {
        // The rewriting happens whatever the owner says.
        const isUnchanged = request.sendsForm || presenter.onShouldStartLoadWithRequest(request.url);
        return (properties.onShouldStartLoadWithRequest?.(request) ?? true) && isUnchanged;
      }}
    />
  );
  // Only Android lays the keyboard over the page's fields.
  return localDeviceUtility.isAndroid() ? (
    <KeyboardAvoidingArea top={top + headerHeight} style={{ flex: 1 }}>
      {page}
    </KeyboardAvoidingArea>
  ) : (
    page
  );
}
