import type { FlightClass } from '../flightClass';

export const FlightDeeplinkQueryItineraryType = { ONE_WAY: 'ONE_WAY', ROUND_TRIP: 'ROUND_TRIP' } as const;
export type FlightDeeplinkQueryItineraryType =
  (typeof FlightDeeplinkQueryItineraryType)[keyof typeof FlightDeeplinkQueryItineraryType];

type FlightDeeplinkQueryLeg = {
  departure?: string;
  arrival?: string;
  /** A calendar day in eight digits: 20270307. */
  date: number;
};

/** A flight search as links carry it: "?itinerary.path[0].departure=FCO&passengers.adults=2". */
export type FlightDeeplinkQuery = {
  searchId: string | null;
  flexDateDays: number;
  cabinClass: FlightClass;
  itinerary: { type: FlightDeeplinkQueryItineraryType; path: FlightDeeplinkQueryLeg[] };
  /** Children are those of two years or more. */
  passengers: { adults: number; children: number; infants: number };
};
