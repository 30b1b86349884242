import { resourceHelper } from '../../../core/resourceHelper';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { tripDetailsSelectorById } from '../timeline/tripSelectors';

/**
 * What the store holds of a trip. A refresh or the end of the session can take booking and leg away while a screen
 * is open: draw what needs them in a component of its own.
 */
export function useBookedTrip(bookingId: number, legId?: string) {
  const trip = bookingsStore(tripDetailsSelectorById(bookingId));
  const isRefreshing = bookingsStore(({ tripsDetails }) => resourceHelper.isRefreshing(tripsDetails));
  const booking = trip?.legacy;
  const leg = booking?.flight?.legs.find((candidate) => candidate.legId === legId);
  return { trip, booking, leg, isRefreshing };
}
