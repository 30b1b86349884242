import { lazyScreen } from '../../../navigation/lazyScreen';

/** The screens inside the booking details navigator. */
export const detailsScreens = {
  HotelDetails: lazyScreen(() => import('./hotel/BookingHotelDetailsScreen')),
  HotelDescription: lazyScreen(() => import('./hotel/BookingHotelDescriptionScreen')),
  FlightLeg: lazyScreen(() => import('./flight/BookingFlightLegDetailsScreen')),
  ETickets: lazyScreen(() => import('./flight/BookingsFlightETicketScreen')),
  ReferenceCode: lazyScreen(() => import('./flight/BookingFlightPnrScreen')),
  BoardingPasses: lazyScreen(() => import('./documents/BookingBoardingPassDocsScreen')),
  BoardingPass: lazyScreen(() => import('./documents/BookingsBoardingPassPdfScreen')),
  CheckIn: lazyScreen(() => import('../checkin/screens/BookingFlightCheckInScreen')),
  CheckInClosed: lazyScreen(() => import('../checkin/screens/BookingFlightCheckInClosedScreen')),
  Transfer: lazyScreen(() => import('./ancillaries/TransferDetailsScreen')),
  TransferVoucher: lazyScreen(() => import('./documents/TransferVoucherScreen')),
  CarRental: lazyScreen(() => import('./ancillaries/CarRentalDetailsScreen')),
  Parking: lazyScreen(() => import('./ancillaries/ParkingDetailsScreen')),
  LondonEyeTicket: lazyScreen(() => import('./documents/LondonEyeTicketScreen')),
  SeeCredentials: lazyScreen(() => import('../checkin/screens/BookingFlightSeeCredentialsScreen')),
  TripSeeCredentials: lazyScreen(() => import('../checkin/screens/BookingTripSeeCredentialsScreen')),
  FindFlightCredentials: lazyScreen(
    () => import('../checkin/screens/BookingTripFindFlightsCredentialsScreen'),
  ),
  FindFlightCheckIn: lazyScreen(() => import('../checkin/screens/BookingTripFindFlightsCheckInScreen')),
};
