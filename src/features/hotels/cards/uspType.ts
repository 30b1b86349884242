/** The selling points of a hotel, by the names of their icons in the hotel search's replies. */
export const USPType = {
  LengthOfStay: 'moon',
  Beach: 'beach',
  SkiLift: 'ski_lift',
  FreeCancellation: 'free_cancellation',
  MealPlan: 'coffee',
  TravelExtraPack: 'check',
  FlightIncluded: 'airplane',
  Info: 'circle_info',
  AdultsOnly: 'adults_only',
  FreeWifi: 'wifi',
  SwimmingPool: 'pool',
  SeaFront: 'seafront',
  Spa: 'spa',
  Parking: 'parking',
  Children: 'family_friendly',
  Entertainment: 'entertainment',
  DisabledGuest: 'disableGuest',
  HealthSafety: 'healthSafety',
} as const;
export type USPType = (typeof USPType)[keyof typeof USPType];
