export const FlightFunnelTrackingEvent = {
  ScreenView: 'screen_view',
  PageShown: 'page_shown',
  FlightDetailOpen: 'flight_detail_open',
  FlightDetailContinueTap: 'flight_detail_continue_tap',
  FlightBeginTravellers: 'flight_begin_travellers',
  FlightTravellersContinue: 'flight_travellers_continue',
  FlightBeginCheckout: 'flight_begin_checkout',
  FlightContactInfoTapContinue: 'flight_contact_info_continue',
  FlightErrorHandling: 'flight_error_handling',
  FlightFaresContinue: 'flight_fares_continue',
  ThankYouPageShown: 'search_product_thank_you_page_shown',
  FlightTravellersSave: 'save_traveller',
  FlightTravellersSelect: 'traveller_selection',
  FlightCartCreated: 'cart_created',
  FlightChangeAmount: 'change_amount_shown',
  FeeInfoClicked: 'fee_info_clicked',
  FlightAdditionalFieldsShown: 'mandatory_travel_doc_shown',
  FlightSorting: 'sorting',
  FlightFiltering: 'filtering',
} as const;
export type FlightFunnelTrackingEvent =
  (typeof FlightFunnelTrackingEvent)[keyof typeof FlightFunnelTrackingEvent];

export const FlightFunnelTrackingAppScreen = {
  FlightResults: 'Flight_Results',
  FlightDetails: 'Flight_Details',
  FlightContactInfo: 'Flight_Contact_Info',
  FlightTravellers: 'Flight_Travellers',
  FlightFares: 'Flight_Fares',
  FlightFilters: 'Flight_Filters',
} as const;
export type FlightFunnelTrackingAppScreen =
  (typeof FlightFunnelTrackingAppScreen)[keyof typeof FlightFunnelTrackingAppScreen];

export const FlightFunnelTrackingPageSection = {
  FlightResults: 'flight.results',
  FlightDetails: 'flight.details',
  FlightContactInfo: 'flight.contactInfo',
  FlightTravellers: 'flight.travellers',
  FlightFares: 'flight.fares',
  FlightThankYou: 'flight.thankyou',
} as const;

/** The names go out exactly like this, mixed as they are. */
export const FlightFunnelTrackingParam = {
  AppScreenName: 'app_screen_name',
  PageCategory: 'page_category',
  PageSection: 'page_section',
  SearchId: 'searchID',
  AppSearchId: 'appSearchID',
  TotalResults: 'totalResults',
  Price: 'product_price',
  PlusPrice: 'product_plus_price',
  UserCurrency: 'user_currency',
  ProductId: 'product_id',
  TripDepartureProviderId: 'product_trip_out_provider_id',
  TripReturnProviderId: 'product_trip_ret_provider_id',
  ResultPageNumber: 'result_page_number',
  ResultPosition: 'result_position',
  ClickId: 'click_id',
  CartId: 'cart_id',
  ApiName: 'api_name',
  Fares: 'product_fares',
  PriceClicked: 'product_price_clicked',
  Category: 'category',
  ProductCategory: 'product_category',
  BusinessProfile: 'businessProfile',
  TripIdRequest: 'tripId_request',
  Error: 'error',
  LuggageType: 'luggageType',
  BackPackAvailabilityQuantity: 'backpackAvailabilityQty',
  SuitCaseAvailabilityQuantity: 'suitcaseAvailabilityQty',
  HandLuggageAvailabilityQuantity: 'handLuggageAvailabilityQty',
  TotalFlightsShownQuantity: 'totalFlightsShownQty',
  NewPrice: 'new_price',
  ChangeAmount: 'change_amount',
  Currency: 'currency',
  FilterCategory: 'filter_category',
  EventAction: 'event_action',
} as const;

/** Of a search, a click on its results or a cart, as far as there is one. */
export type FunnelId = string | null | undefined;
