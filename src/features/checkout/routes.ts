/** The screens of this feature by route name, with their parameters. */
export type CheckoutRoutes = {
  FlightContactInfo: undefined;
  FlightCartTravellers: undefined;
  FlightCartFareScreen: { shouldCreateCart: boolean };
  FlightCartWebView: undefined;
  HotelCheckoutScreen: undefined;
};
