import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { linkLookups } from '../../navigation/links/linkLookups';
import type { CheckoutFlight } from './checkoutFlight';
import { describeTrip } from './links/describeTrip';
import type { FlightVoucher } from './links/flightVoucher';
import { type LinkEvent, onHandleFlightResultsDeepLinkData } from './links/onHandleFlightResultsDeepLinkData';

export const FlightRoute = {
  FLIGHT_RESULTS_SCREEN_NAVIGATION_NAME: 'FlightResults',
  FLIGHT_CHECKOUT_WEBVIEW_SCREEN_NAVIGATION_NAME: 'FlightCheckoutWebview',
} as const;

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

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
    const stopWaiting = linkLookups.showWaiting(describeTrip(linkEvent.params));
    const { success, voucher } = await onHandleFlightResultsDeepLinkData(linkEvent);
    stopWaiting();
    if (success) {
      FlightFunnelNavigationHelper.navigateToFlightResultsScreen(voucher);
    }
  }
}
