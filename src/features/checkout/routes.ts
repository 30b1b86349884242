import type { CheckoutStep } from './store/checkoutStep';

/** Set by the route itself; the payment page changes it once it has come to its end. */
type WithStep = { currentCheckoutStep?: CheckoutStep };

/** The screens of this feature by route name, with their parameters. */
export type CheckoutRoutes = {
  FlightContactInfo: WithStep | undefined;
  FlightCartTravellers: WithStep | undefined;
  /** Coming straight from the flight results there is no cart yet. */
  FlightCartFareScreen: WithStep & { shouldCreateCart?: boolean };
  FlightCartWebView: WithStep | undefined;
  HotelCheckoutScreen: undefined;
};
