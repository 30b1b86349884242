import type { AnalyticsParameters } from '../../../../core/services/analytics/analyticsTracker';
import type { BookingsState } from '../../../../core/stores/bookingsStore';
import { tripDetailsSelectorById } from '../../timeline/tripSelectors';
import { getTripDetailCheckInDefaultParams } from '../getTripDetailCheckInDefaultParams';
import { getTripDetailCheckInStatusEventAction } from './checkInInfo';

/** What a check-in screen tells analytics when it opens: of a leg with its status, or of the whole booking. */
export function describeCheckIn(
  state: Pick<BookingsState, 'tripsDetails'>,
  bookingId: number,
  legId?: string,
): AnalyticsParameters {
  const trip = tripDetailsSelectorById(bookingId)(state);
  if (!trip) {
    return { booking_id: String(bookingId) };
  }
  return {
    ...getTripDetailCheckInDefaultParams(trip, legId),
    ...(legId ? { event_action: getTripDetailCheckInStatusEventAction(trip, legId) } : {}),
  };
}
