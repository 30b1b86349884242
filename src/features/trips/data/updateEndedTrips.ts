import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import { dateToUnixConverterLocal, unixDateGenerator } from '../../../core/services/dates/dateServices';
import type { bookingsStore } from '../../../core/stores/bookingsStore';
import { sessions } from '../../../core/user/session/sessions';
import type { TripListItem } from '../tripRecords';
import type { TripDetailsRepository } from './backEnd/repositories';
import { TripRequestId } from './backEnd/tripRequestId';
import type { GetTrips } from './getTrips';
import { logTripsFailure } from './logTripsFailure';

/** The trips whose order and details have been loaded once more since they are over. */
const updated = new Set<number>();

const isLastDayToCome = ({ startDate, endDate }: TripListItem): boolean =>
  unixDateGenerator.isSameOrAfterTodayInDays(
    dateToUnixConverterLocal.convertFromFullDate(endDate || startDate),
  );

export const _updateEndedTrips = async function updateEndedTrips(
  loadDetails: TripDetailsRepository,
  analytics: Pick<Analytics, 'log'>,
  showTrips: GetTrips,
  store: Pick<typeof bookingsStore, 'getState'>,
  earlier: readonly TripListItem[] = [],
): Promise<void> {
  const isSameSession = sessions.join();
  const { data: shown = [] } = store.getState().tripList;
  const wasUpcoming = (id: number) => earlier.some((trip) => trip.id === id && trip.isUpcoming);
  const mayBeOutdated = (trip: TripListItem) =>
    trip.legacy.isUpcoming ||
    wasUpcoming(trip.id) ||
    // Cancelled: a pull of the list, or details that failed to load, leave a new order beside old details.
    isLastDayToCome(trip);
  const ids = shown
    .filter((trip) => !trip.isUpcoming && mayBeOutdated(trip))
    .map(({ id }) => id)
    .filter((id) => !updated.has(id));
  for (const id of ids) {
    if (!isSameSession()) {
      return;
    }
    try {
      updated.add(id);
      await loadDetails([id], true, true, TripRequestId.BgTripDetails);
    } catch (failure) {
      updated.delete(id);
      logTripsFailure(analytics, failure);
    }
  }
  if (ids.length > 0 && isSameSession()) {
    await showTrips();
  }
};

/**
 * Without a network a trip that is over or cancelled would open as it was when it was still to come. `earlier` is the
 * list before the one that is shown, where its orders are as new as itself.
 */
export const updateEndedTrips: (earlier?: readonly TripListItem[]) => Promise<void> = withDependencies(
  atomicAction(_updateEndedTrips),
  ServiceKeys.TripDetailsRepository,
  ServiceKeys.AnalyticsTrackerApi,
  ServiceKeys.GetTrips,
  ServiceKeys.BookingStore,
);
