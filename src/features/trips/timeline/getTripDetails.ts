import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { NetworkingClientErrorCodes } from '../../../core/networking/client/networkingClientErrorCodes';
import { type ResourceRecord, resourceHelper } from '../../../core/resourceHelper';
import { RunCounter } from '../../../core/runCounter';
import type { bookingsStore } from '../../../core/stores/bookingsStore';
import { sessions } from '../../../core/user/session/sessions';
import type { TripDetailsRepository } from '../data/backEnd/repositories';
import { type IsBookingNamed, isBookingNamed } from '../data/isBookingNamed';
import type { TripDetailsItem } from '../tripRecords';

export type GetTripDetails = (bookingId: number, force?: boolean) => Promise<void>;

type TripsDetails = ResourceRecord<TripDetailsItem[]>;

/** The error of a booking that isn't the traveller's, or that doesn't exist: no retry will find it. */
export const UNKNOWN_BOOKING = 'unknown booking';

const runs = new RunCounter();

export const _getTripDetails = async function getTripDetails(
  store: Pick<typeof bookingsStore, 'getState' | 'setState'>,
  loadDetails: TripDetailsRepository,
  bookingId: number,
  force = false,
  isNamed: IsBookingNamed = isBookingNamed,
): Promise<void> {
  const isLatest = runs.begin();
  const isSameSession = sessions.join();
  const held = store.getState().tripsDetails;
  const loading = resourceHelper.load(held, held.data?.[0]?.orderId !== bookingId);
  /** Of a traveller who has signed out meanwhile nothing is shown, and nobody waits any longer. */
  const finish = (outcome: TripsDetails) => {
    if (isLatest()) {
      const { tripsDetails } = store.getState();
      store.setState({ tripsDetails: isSameSession() ? outcome : { ...tripsDetails, isLoading: false } });
    }
  };

  store.setState({ tripsDetails: loading });
  try {
    let [details] = await loadDetails([bookingId], force, force);
    if (!details && !force && isLatest()) {
      // The device may keep something that can't be read, and every retry would meet it again.
      [details] = await loadDetails([bookingId], true, true);
    }
    if (!details) {
      throw new Error('The trip has no booking that can be shown');
    }
    finish(resourceHelper.success(loading, [details]));
  } catch (failure) {
    const mayBeUnknown = failure === NetworkingClientErrorCodes.NotFound && !loading.data;
    const isUnknown = mayBeUnknown && !(await isNamed(bookingId).catch(() => true));
    finish(resourceHelper.failure(loading, isUnknown ? UNKNOWN_BOOKING : failure));
  }
};

/**
 * Loads the details of a trip into the store, which holds those of one trip. Without `force` they come from the
 * device where they lie there.
 */
export const getTripDetails: GetTripDetails = withDependencies(
  atomicAction(_getTripDetails),
  ServiceKeys.BookingStore,
  ServiceKeys.TripDetailsRepository,
);
