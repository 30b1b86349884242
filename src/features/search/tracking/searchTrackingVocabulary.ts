/**
 * Holds the event names and product categories that go to analytics word for word. The keys are
 * for the code only and may differ from what is sent, as PerksScroll does from 'benefit_swipe';
 * changing a value changes what is reported.
 */
export const SearchTrackingEventName = {
  FlightSearch: 'flight_search',
  FlightSearchResponse: 'flight_search_response',
  HDPSearch: 'hdp_search',
  HDPSearchResponse: 'hdp_search_response',
  SearchBarClick: 'search_bar_click',
  SecondarySearchClick: 'secondary_search_click',
  PerksScroll: 'benefit_swipe',
  HotelSearch: 'search_hotel',
  DpSearch: 'search_dp',
  AppTripsShown: 'app_trips_shown',
} as const;

/** How analytics names the products of web pages. */
export const SearchToSecondarySearchClickProductTypes = { To: 'to', Hotel: 'hotel' } as const;
