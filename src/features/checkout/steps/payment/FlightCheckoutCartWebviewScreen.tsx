import type { StackScreenProps } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { flightStore } from '../../../../core/stores/flightStore';
import type { RootParamList } from '../../../../navigation/rootParamList';
import { isBrandPage } from '../../../../navigation/webView/hasPath';
import { purchaseWebViewProtocol } from '../../../../navigation/webView/protocols/purchaseWebViewProtocol';
import { useLeaveHandler } from '../../../../navigation/webView/useLeaveHandler';
import type { WrappedWebViewHandle } from '../../../../navigation/webView/WrappedWebView';
import type { WebViewState } from '../../../../platform/webView/webViewTypes';
import { BasicStatusBarStyle } from '../../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../../ui/statusBar/useStatusBar';
import { FlightFunnelTrackingParam as Param } from '../../../flights/tracking/flightFunnelTrackingVocabulary';
import { createCloseUrlParametersForSearch } from '../../../search/model/createCloseUrlParametersForSearch';
import { SearchProductType } from '../../../search/model/searchVocabulary';
import { CheckoutStep } from '../../store/checkoutStep';
import { flightFunnelStore } from '../../store/flightFunnelStore';
import { finishCheckout } from '../finishCheckout';
import { CartWebviewScreen } from './CartWebviewScreen';

type Props = StackScreenProps<RootParamList, 'FlightCartWebView'>;

const protocols = [purchaseWebViewProtocol];
const end = createCloseUrlParametersForSearch(SearchProductType.flight);

/** The last step: the payment of the flight's cart, up to its confirmation. */
export default function FlightCheckoutCartWebviewScreen({ navigation }: Props) {
  /** The payment that was opened stays, whatever happens to the store meanwhile. */
  const [checkoutUrl] = useState(() => flightFunnelStore.getState().checkoutUrl);
  const analytics = useAnalyticsTracker();
  const webView = useRef<WrappedWebViewHandle>(null);
  const isFinished = useRef(false);
  useStatusBar(BasicStatusBarStyle.dark);
  const leaving = useLeaveHandler(navigation, webView);

  const onNavigationStateChange = ({ url, canGoBack }: WebViewState) => {
    if (!isFinished.current && isBrandPage(url, end.urlPartialPath)) {
      isFinished.current = true;
      if (end.trackingEventName) {
        void analytics.log(end.trackingEventName, {
          [Param.SearchId]: flightStore.getState().searchId,
          [Param.Category]: end.searchCategory,
        });
      }
      end.onCloseUrlReached();
      navigation.setParams({ currentCheckoutStep: CheckoutStep.thankYouPage });
    }
    leaving.setShouldWebviewNavigateBack(canGoBack && !isFinished.current);
  };

  return (
    <CartWebviewScreen
      ref={webView}
      navigation={navigation}
      url={checkoutUrl}
      protocols={protocols}
      onNavigationStateChange={onNavigationStateChange}
      onWebviewError={(code) => {
        leaving.setShouldWebviewNavigateBack(false);
        void analytics.log('FlightCartWebViewFailure', { code: String(code) });
      }}
      onErrorCtaTap={() => navigation.goBack()}
      onFinish={() => finishCheckout(navigation)}
    />
  );
}
