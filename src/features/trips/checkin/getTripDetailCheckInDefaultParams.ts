import type { AnalyticsParameters } from '../../../core/services/analytics/analyticsTracker';
import { BookingTrackingEventLabel } from '../bookingTracking';
import type { TripDetailsItem, TripHop } from '../tripRecords';

type Trip = Pick<TripDetailsItem, 'orderId' | 'itineraries'>;

/** Every leg after the first counts as a way back. */
export const getTripDetailEventLabel = ({ itineraries }: Trip, legId: string) =>
  itineraries[0]?.id === legId ? BookingTrackingEventLabel.Outbound : BookingTrackingEventLabel.Inbound;

const describeHops = (hops: readonly TripHop[]) => ({
  airline: hops.map(({ transportation }) => transportation.code).join(','),
  pnr: hops.flatMap(({ pnr }) => pnr ?? []).join(','),
});

/** What most events of a check-in tell: of one leg, or of the whole booking. */
export function getTripDetailCheckInDefaultParams(trip: Trip, legId?: string): AnalyticsParameters {
  const { orderId, itineraries } = trip;
  const booking = { booking_id: String(orderId) };
  if (!legId) {
    return {
      ...booking,
      ...describeHops(itineraries.flatMap(({ hops }) => hops)),
      flight_id: itineraries.map(({ flightId }) => flightId).join(','),
    };
  }
  const itinerary = itineraries.find(({ id }) => id === legId);
  return {
    ...booking,
    ...(itinerary && {
      ...describeHops(itinerary.hops),
      flight_detail: getTripDetailEventLabel(trip, legId),
      flight_id: String(itinerary.flightId),
    }),
    leg_id: legId,
  };
}
