import type { BookingFlight, BookingFlightLeg } from '../../bookingRecords';
import type { TripItinerary } from '../../tripRecords';

/** A booked leg and what the trip tells of it, most of all its check-in. */
export type LegWithItinerary = { leg: BookingFlightLeg; itinerary?: TripItinerary };

export const associateLegacyLegsWithItineraries = (
  { legs }: BookingFlight,
  itineraries: readonly TripItinerary[],
): LegWithItinerary[] =>
  legs.map((leg) => ({ leg, itinerary: itineraries.find(({ id }) => id === leg.legId) }));
