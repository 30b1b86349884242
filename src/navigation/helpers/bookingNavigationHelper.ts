import type { LanguageAndPlatformBusinessProfileRetriever } from '../../core/config/languageAndPlatformBusinessProfileRetriever';
import type { TargetBrandAttributesRetriever } from '../../core/config/targetBrandAttributesRetriever';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { BookingFlightPnrType } from '../../features/trips/bookingFlightPnrType';
import type { BookingDetailsParameters } from '../../features/trips/routes';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import type { WebViewAuthRequirement } from '../webViewParameters';
import { getBookingWebviewUrl } from './getBookingWebviewUrl';
import { NavigationHelper } from './navigationHelper';
import { WebViewNavigationHelper } from './webViewNavigationHelper';

type BusinessProfiles = Pick<LanguageAndPlatformBusinessProfileRetriever, 'getBusinessProfile'>;
type BrandAttributes = Pick<TargetBrandAttributesRetriever, 'getKestFrontEndBaseUrl'>;

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

export class BookingNavigationHelper {
  static readonly BOOKINGS_SCREEN_NAME = 'BookingsScreen';
  static readonly BOOKINGS_CREATE_ACCOUNT_HELP_SCREEN = 'BookingsCreateAccountHelpScreen';
  static readonly BOOKINGS_TIMELINE_SCREEN = 'BookingsTimelineScreen';
  static readonly BOOKINGS_FIND_FLIGHT_CREDENTIALS_SCREEN = 'BookingsFindFlightCredentialsScreen';
  static readonly BOOKINGS_FIND_FLIGHT_CHECKIN_SCREEN = 'BookingsFindFlightCheckInScreen';
  /** The navigator of the booking's details, not a screen. */
  static readonly BOOKINGS_DETAILS_SCREEN = 'BookingsHotelDetailsNavigator';
  static readonly BOOKINGS_HOTEL_DETAILS_SCREEN = 'BookingsHotelDetailsScreen';
  static readonly BOOKINGS_FLIGHT_DETAILS_SCREEN = 'BookingsFlightDetailsScreen';
  static readonly BOOKINGS_FLIGHT_ETICKET_SCREEN = 'BookingsFlightETicketScreen';
  static readonly BOOKINGS_FLIGHT_PNR_SCREEN = 'BookingsFlightPnrScreen';
  static readonly BOOKINGS_FLIGHT_BOARDING_DOCS_SCREEN = 'BookingsFlightBoardingDocsScreen';
  static readonly BOOKINGS_FLIGHT_BOARDING_DOC_PDF_SCREEN = 'BookingsFlightBoardingDocPdfScreen';
  static readonly BOOKINGS_FLIGHT_CHECK_IN_SCREEN = 'BookingsFlightCheckInScreen';
  static readonly BOOKINGS_FLIGHT_SEE_CREDENTIALS_SCREEN = 'BookingsFlightSeeCredentialsScreen';
  static readonly BOOKING_TRIP_SEE_CREDENTIALS_SCREEN = 'BookingsFlightSeeCredentialsScreenGeneric';
  static readonly BOOKINGS_FLIGHT_CHECK_IN_CLOSED_SCREEN = 'BookingsFlightCheckInClosedScreen';
  static readonly BOOKING_CANCELLATION_POLICY = 'BookingCancellationPolicyScreen';
  static readonly BOOKINGS_HOTEL_DESCRIPTION_SCREEN = 'BookingsHotelDescriptionScreen';
  static readonly BOOKINGS_ANCILLARY_TRANSFER_SCREEN = 'BookingsAncillaryTransferScreen';
  static readonly BOOKINGS_ANCILLARIES_TRANSFER_VOUCHER_SCREEN = 'TransferVoucherScreen';
  static readonly BOOKINGS_ANCILLARY_RENTAL_CAR = 'BookingsAncillaryRentalCar';
  static readonly BOOKINGS_ANCILLARY_PARKING = 'BookingsAncillaryParking';
  static readonly BOOKINGS_ANCILLARIES_LONDON_EYE_SCREEN = 'LondonEyeTicketScreen';
  static readonly BOOKINGS_HELP_SCREEN = 'BookingsHelpScreen';
  static readonly BOOKINGS_HOW_CAN_WE_HELP_SCREEN = 'BookingsHowCanWeHelpScreen';

  static navigateToBookingsScreen(): void {
    navigation().navigate(BookingNavigationHelper.BOOKINGS_SCREEN_NAME);
  }

  static navigateToCreateAccountHelpScreen(): void {
    navigation().navigate(BookingNavigationHelper.BOOKINGS_CREATE_ACCOUNT_HELP_SCREEN);
  }

  static navigateToBookingsHelpScreen(screenTrigger: string): void {
    navigation().navigate(BookingNavigationHelper.BOOKINGS_HELP_SCREEN, { screenTrigger });
  }

  static navigateToBookingsHowCanWeHelpScreen(): void {
    navigation().navigate(BookingNavigationHelper.BOOKINGS_HOW_CAN_WE_HELP_SCREEN);
  }

  static navigateToBookingTimeline(bookingId: number): void {
    navigation().navigate(BookingNavigationHelper.BOOKINGS_TIMELINE_SCREEN, { bookingId });
  }

  static navigateToBookingHotelDetails(bookingId: number): void {
    openDetails({ screen: BookingNavigationHelper.BOOKINGS_HOTEL_DETAILS_SCREEN, bookingId });
  }

  static navigateToBookingHotelDescription(bookingId: number): void {
    navigation().navigate(BookingNavigationHelper.BOOKINGS_HOTEL_DESCRIPTION_SCREEN, { bookingId });
  }

  static navigateToBookingCancellationPolicy(cancellationPolicy: string): void {
    navigation().navigate(BookingNavigationHelper.BOOKING_CANCELLATION_POLICY, { cancellationPolicy });
  }

  static navigateToBookingFlightLegDetails(bookingId: number, legId: string, isInboundFlight = false): void {
    openDetails({
      screen: BookingNavigationHelper.BOOKINGS_FLIGHT_DETAILS_SCREEN,
      bookingId,
      legId,
      isInboundFlight,
    });
  }

  static navigateToBookingFlightAddLuggage(
    bookingId: number,
    businessProfiles: BusinessProfiles,
    brandAttributes: BrandAttributes,
    authRequirement: WebViewAuthRequirement,
  ): void {
    const page = `${brandAttributes.getKestFrontEndBaseUrl()}/account/orders/${bookingId}`;
    const query = `chatEntryPoint=MOBILE&channel=APP&businessProfileId=${businessProfiles.getBusinessProfile()}`;
    WebViewNavigationHelper.navigateToWebViewScreen(`${page}?${query}`, '', authRequirement);
  }

  static navigateToBookingFlightETicket(bookingId: number, legId: string): void {
    navigation().navigate(BookingNavigationHelper.BOOKINGS_FLIGHT_ETICKET_SCREEN, { bookingId, legId });
  }

  static navigateToBookingFlightPnr(bookingId: number, legId: string, pnrType: BookingFlightPnrType): void {
    navigation().navigate(BookingNavigationHelper.BOOKINGS_FLIGHT_PNR_SCREEN, { bookingId, legId, pnrType });
  }

  static navigateToBookingBoardingDocs(bookingId: number, legId: string): void {
    openDetails({
      screen: BookingNavigationHelper.BOOKINGS_FLIGHT_BOARDING_DOCS_SCREEN,
      bookingId,
      legId,
      headerBackType: BookingNavigationHelper.getHeaderBackTypeBasedOnStackPosition(),
    });
  }

  static navigateToBookingBoardingPdfDoc(bookingId: number, legId: string, boardingPassUrl: string): void {
    openDetails({
      screen: BookingNavigationHelper.BOOKINGS_FLIGHT_BOARDING_DOC_PDF_SCREEN,
      bookingId,
      legId,
      boardingPassUrl,
    });
  }

  static navigateToBookingCheckIn(
    bookingId: number,
    legId: string,
    headerBackType = HeaderBackType.cross,
    hopId?: number,
  ): void {
    openDetails({
      screen: BookingNavigationHelper.BOOKINGS_FLIGHT_CHECK_IN_SCREEN,
      bookingId,
      legId,
      headerBackType,
      hopId,
    });
  }

  static navigateToBookingCheckInClosed(): void {
    openDetails({
      screen: BookingNavigationHelper.BOOKINGS_FLIGHT_CHECK_IN_CLOSED_SCREEN,
      headerBackType: BookingNavigationHelper.getHeaderBackTypeBasedOnStackPosition(),
    });
  }

  static navigateToTransferVoucher(bookingId: number): void {
    openDetails({ screen: BookingNavigationHelper.BOOKINGS_ANCILLARIES_TRANSFER_VOUCHER_SCREEN, bookingId });
  }

  static navigateToLondonEyeTicket(bookingId: number): void {
    openDetails({ screen: BookingNavigationHelper.BOOKINGS_ANCILLARIES_LONDON_EYE_SCREEN, bookingId });
  }

  /** The form for the travel documents that the automatic check-in needs. */
  static navigateToBookingFlightFillDocuments(
    checkIn: { fillDocsUrl?: string },
    authRequirement: WebViewAuthRequirement,
  ): void {
    WebViewNavigationHelper.navigateToWebViewScreen(checkIn.fillDocsUrl ?? '', '', authRequirement);
  }

  static navigateToBookingWebview(
    bookingId: number,
    businessProfiles: BusinessProfiles,
    brandAttributes: BrandAttributes,
    authRequirement: WebViewAuthRequirement,
  ): void {
    const url = getBookingWebviewUrl({
      bookingId,
      kestFrontEndBaseUrl: brandAttributes.getKestFrontEndBaseUrl(),
      businessProfileId: businessProfiles.getBusinessProfile(),
    });
    WebViewNavigationHelper.navigateToWebViewScreen(url, '', authRequirement);
  }

  static navigateToBookingAncillaryTransfer(bookingId: number): void {
    openDetails({ screen: BookingNavigationHelper.BOOKINGS_ANCILLARY_TRANSFER_SCREEN, bookingId });
  }

  static navigateToBookingAncillaryRentalCar(bookingId: number): void {
    openDetails({ screen: BookingNavigationHelper.BOOKINGS_ANCILLARY_RENTAL_CAR, bookingId });
  }

  static navigateToBookingAncillaryParking(bookingId: number): void {
    openDetails({ screen: BookingNavigationHelper.BOOKINGS_ANCILLARY_PARKING, bookingId });
  }

  static navigateToBookingSeeCredentials(bookingId: number): void {
    openDetails({
      screen: BookingNavigationHelper.BOOKINGS_FLIGHT_SEE_CREDENTIALS_SCREEN,
      bookingId,
      headerBackType: BookingNavigationHelper.getHeaderBackTypeBasedOnStackPosition(),
    });
  }

  static navigateToBookingTripSeeCredentials(
    bookingId: number,
    airlineName: string,
    legId: string,
    hopId?: number,
  ): void {
    openDetails({
      screen: BookingNavigationHelper.BOOKING_TRIP_SEE_CREDENTIALS_SCREEN,
      bookingId,
      legId,
      hopId,
      airlineName,
    });
  }

  static navigateToFindFlightsOnAirline(bookingId: number): void {
    openDetails({
      screen: BookingNavigationHelper.BOOKINGS_FIND_FLIGHT_CREDENTIALS_SCREEN,
      bookingId,
      headerBackType: HeaderBackType.cross,
    });
  }

  static navigateToFindFlightCheckIn(bookingId: number, legId: string): void {
    openDetails({ screen: BookingNavigationHelper.BOOKINGS_FIND_FLIGHT_CHECKIN_SCREEN, bookingId, legId });
  }

  static getHeaderBackTypeBasedOnStackPosition(): HeaderBackType {
    return NavigationHelper.isRoutePresent(BookingNavigationHelper.BOOKINGS_FLIGHT_DETAILS_SCREEN)
      ? HeaderBackType.arrow
      : HeaderBackType.cross;
  }
}

function openDetails(parameters: BookingDetailsParameters): void {
  navigation().navigate(BookingNavigationHelper.BOOKINGS_DETAILS_SCREEN, parameters);
}
