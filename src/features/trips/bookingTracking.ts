// What the screens about booked trips tell analytics.

export const BookingTrackingEventName = {
  BookingListShown: 'booking_list_shown',
  BookingListCardTap: 'booking_card_tap',
  BookingListCta: 'booking_list_cta',
  BookingListHelpShown: 'chat_booking_choice_shown',
  BookingDetailsShown: 'booking_details_shown',
  BookingDetailsCta: 'booking_details_cta',
  BookingErrorResponse: 'booking_error_response',
  HotelDetailsShown: 'hotel_details_shown',
  HotelDetailsCta: 'booking_hotel_details_cta',
  HotelGalleryShown: 'booking_hotel_gallery_shown',
  HotelGalleryCta: 'booking_hotel_gallery_click',
  FlightDetailsCardTap: 'flight_details_card_tap',
  FlightDetailsShown: 'flight_booking_details_shown',
  FlightDetailsCta: 'booking_flight_details_cta',
  FlightPnrCtaTap: 'booking_flight_pnr',
  FlightETicketCtaTap: 'booking_flight_eticket',
  FlightCheckInCtaTap: 'wci_start_click',
  FlightBoardingPassShown: 'boarding_pass_shown',
  FlightBoardingPassCtaTap: 'boarding_pass_open_click',
  FlightCheckInDetailsShown: 'wci_shown',
  FlightFillDocsCtaTap: 'wci_zorvell_click',
  BoardingPassPdfCta: 'boarding_pass_open_click',
  CrossSellingShow: 'xsell_element_shown',
  CrossSellingClicked: 'xsell_element_clicked',
  ThankYouPageClicked: 'thankyou_page_clicked',
} as const;
/**
 * Union of the literal values above, got by indexing the object's type with its own keys. `as
 * const` keeps the values literal; without it the union would widen to plain string and accept any
 * name. Object and type can share one name, since values and types live apart in TypeScript, so a
 * single import serves both. FlightBoardingPassCtaTap and BoardingPassPdfCta hold the same
 * 'boarding_pass_open_click', so that event name alone does not tell which key was used.
 */
export type BookingTrackingEventName =
  (typeof BookingTrackingEventName)[keyof typeof BookingTrackingEventName];

/** Values of `event_action`. */
export const BookingTrackingEventAction = {
  LoadMoreBookings: 'load_more_bookings',
  CheckStatus: 'check_status',
  CopyBookingId: 'copy_booking_id',
  ManageBooking: 'manage_booking',
  Assistance: 'assistance',
  CancellationPolicy: 'cancellation_policy',
  FindFlightOnAirlineWebsite: 'find_flight_on_airline_website',
  BookingUpcoming: 'upcoming',
  BookingPast: 'past',
  AddLuggage: 'buy_luggage',
  Copy: 'copy',
  Click: 'click',
  HotelGallery: 'hotel_gallery',
  HotelDetails: 'hotel_details',
  HotelAddress: 'hotel_address',
  CheckInWindowClosed: 'wci_closed',
  CheckInZorvellFailed: 'wci_failed',
  CheckInWindowNotOpen: 'wci_not_opened',
  CheckInWindowOpen: 'wci_opened',
  PdfViewer: 'pdf_shown',
  PdfShare: 'share',
  Error: 'error',
  Pdf: 'pdf',
} as const;
/**
 * Derived from the values, not the keys: 'wci_failed' fits this type, 'CheckInZorvellFailed' does
 * not. A new entry in the object widens the union by itself, so there is no second list to keep in
 * step.
 */
export type BookingTrackingEventAction =
  (typeof BookingTrackingEventAction)[keyof typeof BookingTrackingEventAction];

/** Values of `event_label`. */
export const BookingTrackingEventLabel = {
  Inbound: 'inbound',
  Outbound: 'outbound',
  GoToWeb: 'goToWeb',
  GoToWebMissing: 'goToWeb_missing',
  GoToWebRyanAir: 'goToWebRyanair',
  GoToWebOperated: 'goToWebOperated',
  GoToWebSold: 'goToWebSold',
  Close: 'close',
  CrossSellingCta: 'CTA',
  CrossSellingBanner: 'BANNER',
  ContactReason: 'Contact_Reason',
} as const;
/**
 * The values mix their casing, as 'goToWeb', 'CTA' and 'Contact_Reason' show, and the type takes
 * them letter for letter: 'cta' would not compile.
 */
export type BookingTrackingEventLabel =
  (typeof BookingTrackingEventLabel)[keyof typeof BookingTrackingEventLabel];

/** Values of `app_screen_name`. */
export const BookingTrackingAppScreen = {
  BookingsList: 'Booking_List',
  BookingsHelpList: 'Booking_Help_List',
  BookingDetails: 'Booking_Details',
  BookingHotelDetails: 'Booking_Hotel_Details',
  BookingHotelImageGallery: 'Booking_Hotel_Image_Gallery',
  BookingFlightDetails: 'Booking_Flight_Details',
  BookingFlightETickets: 'Booking_Flight_E-ticket_Details',
  BookingFlightCheckInGroup: 'Flight_Check_In',
  BookingFlightBoardingPassGroup: 'Boarding_Pass',
  BookingCreateAccount: 'Create_Account_Modal',
} as const;
/**
 * Renaming a key is caught by the compiler wherever it is used, but changing a value changes what
 * is reported: BookingFlightCheckInGroup goes out as 'Flight_Check_In' with the presses of the
 * bought check-in.
 */
export type BookingTrackingAppScreen =
  (typeof BookingTrackingAppScreen)[keyof typeof BookingTrackingAppScreen];

/** Values of `product_category`. */
export const BookingTrackingProductCategory = {
  Flight: 'flight',
  Hotel: 'hotel',
  Dp: 'dp',
  Train: 'train',
} as const;
/**
 * Works out to 'flight' | 'hotel' | 'dp' | 'train'.
 */
export type BookingTrackingProductCategory =
  (typeof BookingTrackingProductCategory)[keyof typeof BookingTrackingProductCategory];
