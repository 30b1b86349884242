import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { type ResourceRecord, resourceHelper } from '../../../core/resourceHelper';
import { RunCounter } from '../../../core/runCounter';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import type { bookingsStore } from '../../../core/stores/bookingsStore';
import { sessions } from '../../../core/user/session/sessions';
import type { TripListItem } from '../tripRecords';
import type { TripsListRepository } from './backEnd/repositories';
import { logTripsFailure } from './logTripsFailure';

export type GetTrips = (skipCache?: boolean) => Promise<void>;

type TripList = ResourceRecord<TripListItem[]>;

const runs = new RunCounter();

export const _getTrips = async function getTrips(
  store: Pick<typeof bookingsStore, 'setState'>,
  loadTrips: TripsListRepository,
  analytics: Pick<Analytics, 'log' | 'setUserProperty'>,
  skipCache = false,
): Promise<void> {
  const isLatest = runs.begin();
  const isSameSession = sessions.join();
  const update = (change: (tripList: TripList) => TripList) =>
    store.setState(({ tripList }) => ({ tripList: change(tripList) }));
  /** Of a traveller who has signed out meanwhile nothing is shown, and nobody waits any longer. */
  const finish = (change: (tripList: TripList) => TripList) => {
    if (isLatest()) {
      update(isSameSession() ? change : (tripList) => ({ ...tripList, isLoading: false }));
    }
  };

  update((tripList) => resourceHelper.load(tripList));
  try {
    const trips = await loadTrips(skipCache);
    if (isSameSession()) {
      void analytics.setUserProperty('number_of_bookings', String(trips.length));
    }
    finish((tripList) => resourceHelper.success(tripList, trips));
  } catch (failure) {
    logTripsFailure(analytics, failure);
    finish((tripList) => resourceHelper.failure(tripList, failure));
  }
};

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
