// What the screens about the airlines' own check-in tell analytics.

export const WebCheckInEventName = {
  CTA: 'wci_cta',
  Shown: 'wci_shown',
  OpenSiteCtaTap: 'wci_open_website_click',
  Help: 'wci_help',
  Start: 'wci_start_click',
} as const;

export const WebCheckInEventAction = {
  Click: 'click',
  Copy: 'copy',
  Start: 'wci_start',
  Closed: 'wci_closed',
} as const;

export const WebCheckInEventLabel = { Close: 'close', Cancel: 'cancel' } as const;

export const WebCheckInScreenName = {
  FlightCheckIn: 'Flight_Check_In',
  AirlineChoice: 'Airline_Choice',
  BookingDetails: 'Booking_Details',
} as const;
export type WebCheckInScreenName = (typeof WebCheckInScreenName)[keyof typeof WebCheckInScreenName];
