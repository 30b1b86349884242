import type { CheckoutFlight } from './checkoutFlight';
import type { FlightVoucher } from './links/flightVoucher';

/** The screens of this feature by route name, with their parameters. */
export type FlightRoutes = {
  FlightResults: { voucher?: FlightVoucher };
  FlightCheckoutWebview: { searchId: string; flight: CheckoutFlight; priceTypeSelected: string };
};
