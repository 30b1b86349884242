import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { hideToast, showToast } from '../../core/services/events/showToast';
import { ToastNotificationType } from '../../core/services/events/toast';
import type { CheckoutFlight } from '../checkout/cart/checkoutFlight';
import { describeTrip } from './links/describeTrip';
import type { FlightVoucher } from './links/flightVoucher';
import { type LinkEvent, onHandleFlightResultsDeepLinkData } from './links/onHandleFlightResultsDeepLinkData';

export const FlightRoute = {
  FLIGHT_RESULTS_SCREEN_NAVIGATION_NAME: 'FlightResults',
  FLIGHT_CHECKOUT_WEBVIEW_SCREEN_NAVIGATION_NAME: 'FlightCheckoutWebview',
} as const;

const NOTICEABLE_WAIT_MS = 300;

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

/** A look-up that takes a moment must not look like a link that does nothing. */
function showWaiting({ params }: LinkEvent): () => void {
  let isShown = false;
  const timer = setTimeout(() => {
    isShown = true;
    showToast({ type: ToastNotificationType.loading, message: describeTrip(params) });
  }, NOTICEABLE_WAIT_MS);
  return () => {
    clearTimeout(timer);
    // Another toast stays.
    if (isShown) {
      hideToast();
    }
  };
}

/** Opens the screens between a flight search and its checkout. */
export class FlightFunnelNavigationHelper {
  static navigateToFlightResultsScreen(voucher?: FlightVoucher): void {
    navigation().navigate(FlightRoute.FLIGHT_RESULTS_SCREEN_NAVIGATION_NAME, { voucher });
  }

  static navigateToFlightCheckoutScreen(
    searchId: string,
    flight: CheckoutFlight,
    priceTypeSelected: string,
  ): void {
    navigation().navigate(FlightRoute.FLIGHT_CHECKOUT_WEBVIEW_SCREEN_NAVIGATION_NAME, {
      searchId,
      flight,
      priceTypeSelected,
    });
  }

  static async handleFlightResultsDeepLink(linkEvent: LinkEvent): Promise<void> {
    const stopWaiting = showWaiting(linkEvent);
    const { success, voucher } = await onHandleFlightResultsDeepLinkData(linkEvent);
    stopWaiting();
    if (success) {
      FlightFunnelNavigationHelper.navigateToFlightResultsScreen(voucher);
    }
  }
}
