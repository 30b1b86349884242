import type { StackScreenProps } from '@react-navigation/stack';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { NetworkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import { NetworkingClientWithCacheFactory } from '../../../core/networking/client/networkingClientWithCacheFactory';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { RootParamList } from '../../../navigation/rootParamList';
import { isBrandPage } from '../../../navigation/webView/hasPath';
import { ORDERS_PATH, PaymentWebView } from '../../../navigation/webView/payment/PaymentWebView';
import type { WebViewState } from '../../../platform/webView/webViewTypes';
import { HeaderRightButton } from '../../../ui/components/header/HeaderRightButton';
import { RandomMessageOverlayLoader } from '../../../ui/components/loaders/RandomMessageOverlayLoader';
import { RandomMessageType } from '../../../ui/components/loaders/randomMessages';
import { Color } from '../../../ui/tokens/color';
import { FlightError } from '../../flights/flightError';
import { FlightFunnelErrorScreen } from '../../flights/results/FlightFunnelErrorScreen';
import { flightFunnelTrackingHelper } from '../../flights/tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingEvent,
  FlightFunnelTrackingPageSection,
  FlightFunnelTrackingParam as Param,
} from '../../flights/tracking/flightFunnelTrackingVocabulary';
import { askForStoreRating } from '../../home/storeRating/askForStoreRating';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { AviqorFlightCheckoutService } from './aviqorFlightCheckoutService';
import { AviqorShoppingRequestParametersBuilder } from './aviqorShoppingRequestParametersBuilder';
import { FlightCheckoutPresenter } from './flightCheckoutPresenter';

/** The page has a header of its own. */
const PAGE_SCRIPT = `
var header = document.getElementById('obe__header');
if (header) {
  header.remove();
}`;

export const DONE_KEY = 'app.flight_funnel.checkout.done';

type Props = StackScreenProps<RootParamList, 'FlightCheckoutWebview'>;
type State = { initialUrl?: string; loader: boolean; error?: FlightError };

/** The payment of a chosen flight on the company's web page. */
export default class FlightCheckoutWebviewScreen extends Component<Props, State> {
  override state: State = { loader: true };
  private doneButtonVisible = false;
  private closeUrlReached = false;
  private readonly presenter = this.setupPresenter();

  override componentDidMount() {
    const { searchId, flight, priceTypeSelected } = this.props.route.params;
    void this.presenter.getInitialUrl(searchId, flight, priceTypeSelected);
  }

  setupPresenter(): FlightCheckoutPresenter {
    return new FlightCheckoutPresenter(
      this,
      new AviqorFlightCheckoutService(
        NetworkingClientWithCacheFactory.make(),
        new AviqorShoppingRequestParametersBuilder(),
        new NetworkingClientOptionsBuilder(),
      ),
    );
  }

  showWebview(initialUrl: string): void {
    this.setState({ initialUrl, error: undefined });
  }

  showError(error: FlightError): void {
    this.setState({ initialUrl: undefined, loader: false, error });
  }

  onWebviewNavigation = ({ url }: WebViewState): void => {
    if (this.closeUrlReached || !isBrandPage(url, ORDERS_PATH)) {
      return;
    }
    this.closeUrlReached = true;
    flightFunnelTrackingHelper.logEvent(FlightFunnelTrackingEvent.ThankYouPageShown, {
      [Param.SearchId]: this.props.route.params.searchId,
      [Param.Category]: SearchProductType.flight,
      [Param.PageSection]: FlightFunnelTrackingPageSection.FlightThankYou,
    });
    this.addDoneButton();
  };

  backToHome = (): void => this.props.navigation.popToTop();

  /** The traveller has booked and is content to leave. */
  finish = (): void => {
    askForStoreRating(SearchProductType.flight);
    this.backToHome();
  };

  addDoneButton(): void {
    if (this.doneButtonVisible) {
      return;
    }
    this.doneButtonVisible = true;
    this.props.navigation.setOptions({
      headerLeft: () => null,
      headerRight: () => <HeaderRightButton text={getLocalizedValueFor(DONE_KEY)} onPress={this.finish} />,
    });
  }

  override render() {
    const { initialUrl, loader, error } = this.state;
    const failGenerally = () => this.showError(FlightError.GENERIC_ERROR);
    return (
      <SafeAreaInsetsContext.Consumer>
        {(insets) => (
          <View style={[styles.screen, { paddingBottom: insets?.bottom }]}>
            {initialUrl !== undefined && (
              <PaymentWebView
                navigation={this.props.navigation}
                onFinish={this.backToHome}
                manageConsents
                initialUrl={initialUrl}
                customScript={PAGE_SCRIPT}
                bottomInset={0}
                onLoadEnd={() => this.setState({ loader: false })}
                onError={failGenerally}
                onWebViewError={failGenerally}
                onHttpError={failGenerally}
                onNavigationStateChange={this.onWebviewNavigation}
              />
            )}
            {error !== undefined && <FlightFunnelErrorScreen error={error} onPress={this.backToHome} />}
            {loader && flightsLoader}
          </View>
        )}
      </SafeAreaInsetsContext.Consumer>
    );
  }
}

/** Made once: it would draw another message whenever the screen does. */
const flightsLoader = <RandomMessageOverlayLoader type={RandomMessageType.Flights} />;

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray0 } });
