import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NetworkingClientErrorCodes } from '../../../../core/networking/client/networkingClientErrorCodes';
import { localDeviceUtility } from '../../../../core/services/device/localDeviceUtility';
import {
  PaymentWebView,
  type PaymentWebViewProps,
} from '../../../../navigation/webView/payment/PaymentWebView';
import type { WebviewProtocol } from '../../../../navigation/webView/protocols/webviewProtocol';
import type { WrappedWebViewHandle } from '../../../../navigation/webView/WrappedWebView';
import type { WebViewState } from '../../../../platform/webView/webViewTypes';
import { RandomMessageOverlayLoader } from '../../../../ui/components/loaders/RandomMessageOverlayLoader';
import { RandomMessageType } from '../../../../ui/components/loaders/randomMessages';
import { Color } from '../../../../ui/tokens/color';
import { CartErrorScreen } from '../CartErrorScreen';
import { HEADER_HEIGHT } from '../header/headerHeight';

type CartWebviewScreenProps = Pick<PaymentWebViewProps, 'navigation' | 'onFinish'> & {
  url: string | null;
  protocols: readonly WebviewProtocol[];
  onNavigationStateChange: (state: WebViewState) => void;
  /** Gets the code of a failed load or the status of an error reply. */
  onWebviewError: (code: number) => void;
  onErrorCtaTap: () => void;
  ref?: Ref<WrappedWebViewHandle>;
};

/** The page on which a cart is paid, with its loader and its failure. */
export function CartWebviewScreen({
  navigation,
  url,
  protocols,
  onNavigationStateChange,
  onWebviewError,
  onErrorCtaTap,
  onFinish,
  ref,
}: CartWebviewScreenProps) {
  const { bottom } = useSafeAreaInsets();
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(!url);
  const fail = (code: number) => {
    setHasFailed(true);
    onWebviewError(code);
  };

  if (!url || hasFailed) {
    return <CartErrorScreen onPress={onErrorCtaTap} />;
  }
  return (
    <View style={[styles.screen, { paddingBottom: localDeviceUtility.isiOS() ? 0 : bottom }]}>
      <PaymentWebView
        ref={ref}
        navigation={navigation}
        stepsBackInPage
        initialUrl={url}
        manageConsents
        customScript={null}
        protocols={protocols}
        bottomInset={bottom}
        headerHeight={HEADER_HEIGHT}
        onError={() => fail(NetworkingClientErrorCodes.Unknown)}
        onWebViewError={({ nativeEvent }) => fail(nativeEvent.code)}
        onHttpError={({ nativeEvent }) => fail(nativeEvent.statusCode)}
        onLoadEnd={() => setIsLoading(false)}
        onNavigationStateChange={onNavigationStateChange}
        onFinish={onFinish}
        onUnclear={onWebviewError}
      />
      {isLoading && flightsLoader}
    </View>
  );
}

/** Made once: it would draw another message whenever the screen does. */
const flightsLoader = <RandomMessageOverlayLoader type={RandomMessageType.Flights} />;

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray0 } });
