/** The bottom tabs by the route names under which they are registered. */
export const BottomTabTypes = {
  Home: 'Home',
  Deals: 'FlashSalesScreen',
  Trips: 'BookingsScreen',
  Profile: 'ProfileScreen',
  Favourites: 'FavouritesCitiesScreen',
} as const;
/**
 * Shares its name with the object above: as a type it is the union of the values, such as
 * 'FlashSalesScreen', not of keys such as 'Deals'.
 */
export type BottomTabTypes = (typeof BottomTabTypes)[keyof typeof BottomTabTypes];

/**
 * navigationService finds the tabs in the root state by this MainBottomTab name, so it has to
 * match the name under which the tabs are registered.
 */
export const MainRouteNames = {
  SplashScreen: 'SplashScreen',
  MainBottomTab: 'MainBottomTab',
} as const;

/**
 * BookingsScreen has the same value as the Trips tab, so NavigationRouteNames.BookingsScreen and
 * NavigationRouteNames.TripsTab are the same route.
 */
const BookingRouteNames = {
  BookingsScreen: 'BookingsScreen',
  BookingsCreateAccountHelpScreen: 'BookingsCreateAccountHelpScreen',
  BookingsTimelineScreen: 'BookingsTimelineScreen',
  BookingsHotelDetailsNavigator: 'BookingsHotelDetailsNavigator',
  BookingsHotelDetailsScreen: 'BookingsHotelDetailsScreen',
  BookingsFlightDetailsScreen: 'BookingsFlightDetailsScreen',
  BookingsFlightETicketScreen: 'BookingsFlightETicketScreen',
  BookingsFlightPnrScreen: 'BookingsFlightPnrScreen',
  BookingsFlightBoardingDocsScreen: 'BookingsFlightBoardingDocsScreen',
  BookingsFlightBoardingDocPdfScreen: 'BookingsFlightBoardingDocPdfScreen',
  BookingsFlightCheckInScreen: 'BookingsFlightCheckInScreen',
  BookingsFlightCheckInClosedScreen: 'BookingsFlightCheckInClosedScreen',
  BookingCancellationPolicyScreen: 'BookingCancellationPolicyScreen',
  BookingsHotelDescriptionScreen: 'BookingsHotelDescriptionScreen',
  BookingsAncillaryTransferScreen: 'BookingsAncillaryTransferScreen',
  TransferVoucherScreen: 'TransferVoucherScreen',
  BookingsAncillaryRentalCar: 'BookingsAncillaryRentalCar',
  BookingsAncillaryParking: 'BookingsAncillaryParking',
  LondonEyeTicketScreen: 'LondonEyeTicketScreen',
  BookingsHelpScreen: 'BookingsHelpScreen',
} as const;

/**
 * Takes its values from BottomTabTypes, so a tab's route name is changed in one place: DealsTab
 * gives 'FlashSalesScreen' through BottomTabTypes.Deals.
 */
const BottomTabRouteNames = {
  HomeTab: BottomTabTypes.Home,
  DealsTab: BottomTabTypes.Deals,
  TripsTab: BottomTabTypes.Trips,
  ProfileTab: BottomTabTypes.Profile,
  FavouritesTab: BottomTabTypes.Favourites,
} as const;

/**
 * A key isn't always its route name: HotelDetailScreen stands for 'HotelDetail'. Navigation and
 * logging compare the values, so use the constant rather than its key as text.
 */
const HotelDetailRouteNames = {
  HotelDetailScreen: 'HotelDetail',
  HotelDetailMap: 'HotelDetailMap',
  HotelDetailGeneralInfo: 'HotelDetailGeneralI|nfo',
  HotelDetailPropertyFacilities: 'HotelDetailPropertyFacilities',
  HotelDetailChooseRoom: 'HotelDetailChooseRoom',
  HotelDetailRoomAmenities: 'HotelDetailRoomAmenities',
  HotelDetailCancellationPolicyModal: 'HotelDetailCancellationPolicyModal',
} as const;

const CheckoutRouteNames = {
  HotelCheckoutScreen: 'HotelCheckoutScreen',
} as const;

/**
 * FavouritesCitiesScreen is also the value of FavouritesTab.
 */
const FavouritesRouteNames = {
  FavouritesCitiesScreen: 'FavouritesCitiesScreen',
  FavouritesHotelsScreen: 'FavouritesHotelsScreen',
} as const;

const NotificationRouteNames = {
  OnboardingNotificationScreen: 'OnboardingNotificationScreen',
} as const;

const SearchRouteNames = {
  SearchScreen: 'SearchScreen',
} as const;

/**
 * The groups share no key at present. If two did, the later spread would silently win, so a new
 * key has to be unique across all groups; equal values under different keys do no harm.
 */
export const NavigationRouteNames = {
  ...MainRouteNames,
  ...BookingRouteNames,
  ...BottomTabRouteNames,
  ...HotelDetailRouteNames,
  ...CheckoutRouteNames,
  ...FavouritesRouteNames,
  ...NotificationRouteNames,
  ...SearchRouteNames,
} as const;
