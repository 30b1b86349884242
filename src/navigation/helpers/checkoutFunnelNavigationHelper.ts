import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

/** The steps of the flight checkout. */
export class CheckoutFunnelNavigationHelper {
  static readonly FLIGHT_CART_CONTACT_INFO_SCREEN_NAVIGATION_NAME = 'FlightContactInfo';
  static readonly FLIGHT_CART_TRAVELLERS_SCREEN_NAVIGATION_NAME = 'FlightCartTravellers';
  static readonly FLIGHT_CART_WEBVIEW_SCREEN_NAVIGATION_NAME = 'FlightCartWebView';
  static readonly FLIGHT_CART_FARE_SCREEN_NAVIGATION_NAME = 'FlightCartFareScreen';

  static navigateToFlightContactInfoScreen(): void {
    navigation().navigate(CheckoutFunnelNavigationHelper.FLIGHT_CART_CONTACT_INFO_SCREEN_NAVIGATION_NAME);
  }

  static navigateToFlightCartTravellersScreen(): void {
    navigation().navigate(CheckoutFunnelNavigationHelper.FLIGHT_CART_TRAVELLERS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToFlightCartWebViewScreenFromTravellers(): void {
    navigation().navigate(CheckoutFunnelNavigationHelper.FLIGHT_CART_WEBVIEW_SCREEN_NAVIGATION_NAME);
  }

  /** Coming straight from the flight results there is no cart yet. */
  static navigateToFlightCartFareScreen(shouldCreateCart = false): void {
    navigation().navigate(CheckoutFunnelNavigationHelper.FLIGHT_CART_FARE_SCREEN_NAVIGATION_NAME, {
      shouldCreateCart,
    });
  }
}
