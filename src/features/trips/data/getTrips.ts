import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { resourceHelper } from '../../../core/resourceHelper';
import { RunCounter } from '../../../core/runCounter';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import type { BookingsState, bookingsStore } from '../../../core/stores/bookingsStore';
import { sessions } from '../../../core/user/session/sessions';
import type { TripListItem } from '../tripRecords';
import type { TripsListRepository } from './backEnd/repositories';
import { logTripsFailure } from './logTripsFailure';

/** Gives false when the list couldn't be loaded, which the store tells only until the next load. */
export type GetTrips = (skipCache?: boolean) => Promise<boolean | undefined>;

const runs = new RunCounter();
/** While the traveller's pull of the list is answered. */
let pull: { end: Promise<boolean>; isSameSession(): boolean } | undefined;

const idsOf = (trips: readonly TripListItem[]) => trips.map(({ id }) => id);
const areOthers = (trips: readonly TripListItem[], earlier: readonly TripListItem[] = trips): boolean =>
  idsOf(trips).sort().join() !== idsOf(earlier).sort().join();

export const _getTrips = async function getTrips(
  store: Pick<typeof bookingsStore, 'setState'>,
  loadTrips: TripsListRepository,
  analytics: Pick<Analytics, 'log' | 'setUserProperty'>,
  skipCache = false,
): Promise<boolean | undefined> {
  const isSameSession = sessions.join();
  // Or the list that lies on the device would take its place. Another pull may have ended the first.
  while (!skipCache && pull?.isSameSession()) {
    await pull.end;
  }
  if (!isSameSession()) {
    return undefined;
  }
  const end = load(store, loadTrips, analytics, skipCache);
  if (skipCache) {
    pull = { end, isSameSession };
  }
  try {
    return await end;
  } finally {
    if (pull?.end === end) {
      pull = undefined;
    }
  }
};

async function load(
  store: Pick<typeof bookingsStore, 'setState'>,
  loadTrips: TripsListRepository,
  analytics: Pick<Analytics, 'log' | 'setUserProperty'>,
  skipCache: boolean,
): Promise<boolean> {
  const isLatest = runs.begin();
  const isSameSession = sessions.join();
  let areTripsMissing = false;
  const onMissing = () => {
    areTripsMissing = true;
  };
  /** Of a traveller who has signed out meanwhile nothing is shown, and nobody waits any longer. */
  const finish = (change: (state: BookingsState) => Partial<BookingsState>) => {
    if (isLatest()) {
      const stop: typeof change = ({ tripList }) => ({ tripList: { ...tripList, isLoading: false } });
      store.setState(isSameSession() ? change : stop);
    }
  };

  store.setState(({ tripList }) => ({ tripList: resourceHelper.load(tripList) }));
  try {
    const trips = await loadTrips(skipCache, false, undefined, onMissing);
    if (isSameSession()) {
      const upcomingCount = trips.filter(({ isUpcoming }) => isUpcoming).length;
      void analytics.setUserProperty('number_of_bookings', String(trips.length));
      void analytics.setUserProperty('n_of_past_bookings', String(trips.length - upcomingCount));
      void analytics.setUserProperty('n_of_upcoming_bookings', String(upcomingCount));
    }
    finish(({ tripList, otherTripsExpectedSince }) => ({
      tripList: resourceHelper.success(tripList, trips),
      areTripsMissing,
      otherTripsExpectedSince: areOthers(trips, tripList.data) ? undefined : otherTripsExpectedSince,
    }));
    return true;
  } catch (failure) {
    logTripsFailure(analytics, failure);
    finish(({ tripList }) => ({ tripList: resourceHelper.failure(tripList, failure) }));
    // A newer load tells for itself.
    return !isLatest() || !isSameSession();
  }
}

/**
 * Loads the signed-in traveller's trips into the store, from the device where they lie there. What was shown stays
 * while it runs, and when it fails.
 */
export const getTrips: GetTrips = withDependencies(
  atomicAction(_getTrips),
  ServiceKeys.BookingStore,
  ServiceKeys.TripsListRepository,
  ServiceKeys.AnalyticsTrackerApi,
);
