import type { HeaderBackType } from '../../ui/components/header/headerBackType';
import type { BookingFlightPnrType } from './bookingFlightPnrType';

type Booking = { bookingId: number };
type Leg = Booking & { legId: string };
type BackElement = { headerBackType: HeaderBackType };

/** The screens inside the booking details navigator. */
export type BookingDetailsRoutes = {
  BookingsHotelDetailsScreen: Booking;
  BookingsHotelDescriptionScreen: Booking;
  BookingsFlightDetailsScreen: Leg & { isInboundFlight: boolean };
  BookingsFlightETicketScreen: Leg;
  BookingsFlightPnrScreen: Leg & { pnrType: BookingFlightPnrType };
  BookingsFlightBoardingDocsScreen: Leg & BackElement;
  BookingsFlightBoardingDocPdfScreen: Leg & { boardingPassUrl: string };
  /** `hopId` is absent when the check-in covers the whole leg. */
  BookingsFlightCheckInScreen: Leg & BackElement & { hopId?: number };
  BookingsFlightCheckInClosedScreen: BackElement;
  BookingsAncillaryTransferScreen: Booking;
  TransferVoucherScreen: Booking;
  BookingsAncillaryRentalCar: Booking;
  BookingsAncillaryParking: Booking;
  LondonEyeTicketScreen: Booking;
  BookingsFlightSeeCredentialsScreen: Booking & BackElement;
  BookingsFlightSeeCredentialsScreenGeneric: Leg & { hopId?: number; airlineName: string };
  BookingsFindFlightCredentialsScreen: Booking & BackElement;
  BookingsFindFlightCheckInScreen: Leg;
};

/** One flat record names the inner screen and holds its parameters. */
export type BookingDetailsParameters = {
  [Screen in keyof BookingDetailsRoutes]: { screen: Screen } & BookingDetailsRoutes[Screen];
}[keyof BookingDetailsRoutes];

/** The screens of this feature by route name, with their parameters. */
export type TripRoutes = {
  BookingsScreen: undefined;
  BookingsCreateAccountHelpScreen: undefined;
  BookingsHelpScreen: { screenTrigger: string };
  BookingsHowCanWeHelpScreen: undefined;
  BookingsTimelineScreen: { bookingId: number };
  BookingsHotelDetailsNavigator: BookingDetailsParameters;
  BookingCancellationPolicyScreen: { cancellationPolicy: string };
} & Pick<
  BookingDetailsRoutes,
  'BookingsHotelDescriptionScreen' | 'BookingsFlightETicketScreen' | 'BookingsFlightPnrScreen'
>;
