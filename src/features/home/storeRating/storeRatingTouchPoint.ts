/** Moments after which a traveller may be asked to rate the app, as the remote rules name them. */
export const StoreRatingTouchPoint = {
  Navigation: 'navigation',
  FlightCheckout: 'flightCheckout',
  HotelCheckout: 'hotelCheckout',
  DPCheckout: 'dpCheckout',
} as const;
export type StoreRatingTouchPoint = (typeof StoreRatingTouchPoint)[keyof typeof StoreRatingTouchPoint];

/** The action that every event of the rating carries. */
export const touchPointsAnalyticMapping: Readonly<Record<StoreRatingTouchPoint, string>> = {
  navigation: 'general_experience',
  flightCheckout: 'booking_experience_flight',
  hotelCheckout: 'booking_experience_hotel',
  dpCheckout: 'booking_experience_dp',
};
