/** The places inside the app that links can name. */
export const LinkPathTypesKeys = {
  Home: 'home',
  GetInspired: 'getInspired',
  Perks: 'perks',
  Bookings: 'bookings',
  BookingsDetails: 'bookingsDetails',
  Settings: 'settings',
  ProfileDetails: 'profileDetails',
  TravelBuddies: 'travelBuddies',
  Chat: 'chat',
  Consent: 'consent',
  EmailAndPassword: 'emailAndPassword',
  Search: 'search',
  Flight: 'flights',
  FlightResults: 'flightResults',
  Hotel: 'hotel',
  HotelResults: 'hotelResults',
  Dp: 'dp',
  DpResults: 'dpResults',
  Fares: 'fares',
  Ancillaries: 'ancillaries',
  Payment: 'payment',
  Orders: 'orders',
  DealsHub: 'dealsHub',
  DealsHubFlashSales: 'dealsHubFlashSales',
  DealsHubPriceRanged: 'dealsHubPriceRanged',
  DealsHubTopDestinations: 'dealsHubTopDestinations',
  DealsHubAppOnlyDeals: 'dealsHubAppOnlyDeals',
  DealsHubVelamaskHolidays: 'dealsHubVelamaskHolidays',
  DealsHubSelvaneAlerts: 'dealsHubSelvaneAlerts',
} as const;
export type LinkPathTypesKeys = (typeof LinkPathTypesKeys)[keyof typeof LinkPathTypesKeys];

/** What a link brings along, from whoever wrote it. */
export type LinkParameters = Readonly<Record<string, unknown>>;

/** Travels on the event bus under the name of its key. */
export type LinkEvent = { pathName: string; params?: LinkParameters };
