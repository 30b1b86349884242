import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { networkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import { NetworkingClientWithCacheFactory } from '../../../core/networking/client/networkingClientWithCacheFactory';
import type { RootParamList } from '../../../navigation/rootParamList';
import { WrappedWebView } from '../../../navigation/webView/WrappedWebView';
import { getEndHeader } from '../../../navigation/webView/webViewHeader';
import type { WebViewState } from '../../../platform/webView/webViewTypes';
import { RandomMessageOverlayLoader } from '../../../ui/components/loaders/RandomMessageOverlayLoader';
import { RandomMessageType } from '../../../ui/components/loaders/randomMessages';
import { Color } from '../../../ui/tokens/color';
import { FlightFunnelErrorScreen } from '../../flights/results/FlightFunnelErrorScreen';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { FlightError } from '../store/flightError';
import { flightFunnelTrackingHelper } from '../store/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingEvent,
  FlightFunnelTrackingPageSection,
  FlightFunnelTrackingParam as Param,
} from '../store/flightFunnelTrackingVocabulary';
import { AviqorFlightCheckoutService } from './aviqorFlightCheckoutService';
import { AviqorShoppingRequestParametersBuilder } from './aviqorShoppingRequestParametersBuilder';
import { FlightCheckoutPresenter } from './flightCheckoutPresenter';

/** Every order's own page lies below this path. */
const ORDERS_PATH = 'checkout/orders';

/** The page has a header of its own. */
const PAGE_SCRIPT = `
var header = document.getElementById('obe__header');
if (header) {
  header.remove();
}`;

type Props = StackScreenProps<RootParamList, 'FlightCheckoutWebview'>;

/** The payment of a chosen flight on the company's web page. */
export default function FlightCheckoutWebviewScreen({ navigation, route }: Props) {
  const { searchId, flight, priceTypeSelected } = route.params;
  const { bottom } = useSafeAreaInsets();
  const [initialUrl, setInitialUrl] = useState<string>();
  const [isLoading, setIsLoading] = useState(true);
  const [error, setError] = useState<FlightError>();
  const isOrdered = useRef(false);

  const showError = (failure: FlightError) => {
    setInitialUrl(undefined);
    setIsLoading(false);
    setError(failure);
  };
  const failGenerally = () => showError(FlightError.GENERIC_ERROR);
  const [presenter] = useState(
    () =>
      new FlightCheckoutPresenter(
        { showWebview: setInitialUrl, showError },
        new AviqorFlightCheckoutService(
          NetworkingClientWithCacheFactory.make(),
          new AviqorShoppingRequestParametersBuilder(),
          networkingClientOptionsBuilder,
        ),
      ),
  );
  useEffect(
    () => void presenter.getInitialUrl(searchId, flight, priceTypeSelected),
    [presenter, searchId, flight, priceTypeSelected],
  );

  const finishOnOrder = ({ url }: WebViewState) => {
    if (isOrdered.current || !url.includes(ORDERS_PATH)) {
      return;
    }
    isOrdered.current = true;
    flightFunnelTrackingHelper.logEvent(FlightFunnelTrackingEvent.ThankYouPageShown, {
      [Param.SearchId]: searchId,
      [Param.Category]: SearchProductType.flight,
      [Param.PageSection]: FlightFunnelTrackingPageSection.FlightThankYou,
    });
    navigation.setOptions(getEndHeader({ onDone: () => navigation.popToTop() }));
  };

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      {initialUrl !== undefined && (
        <WrappedWebView
          manageConsents
          initialUrl={initialUrl}
          customScript={PAGE_SCRIPT}
          bottomInset={0}
          onLoadEnd={() => setIsLoading(false)}
          onError={failGenerally}
          onWebViewError={failGenerally}
          onHttpError={failGenerally}
          onNavigationStateChange={finishOnOrder}
        />
      )}
      {error !== undefined && <FlightFunnelErrorScreen error={error} onPress={() => navigation.popToTop()} />}
      {isLoading && loader}
    </View>
  );
}

/** Made once: it would draw another message whenever the screen does. */
const loader = <RandomMessageOverlayLoader type={RandomMessageType.Flights} />;

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray0 } });
