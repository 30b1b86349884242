import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { bookingsStore } from '../../../core/stores/bookingsStore';
import { type GetTripDetails, getTripDetails } from './getTripDetails';

export const _openTripDetails = async function openTripDetails(
  store: Pick<typeof bookingsStore, 'getState'>,
  network: { getState(): { hasConnection: boolean } },
  bookingId: number,
  load: GetTripDetails = getTripDetails,
): Promise<void> {
  const isHeld = () => store.getState().tripsDetails.data?.[0]?.orderId === bookingId;
  const isOnline = () => network.getState().hasConnection;
  if (!isHeld() || !isOnline()) {
    await load(bookingId);
  }
  if (isHeld() && isOnline()) {
    await load(bookingId, true);
  }
};

/**
 * For a screen that opens a trip, and for its retry button: shows what lies on the device at once, and then what is
 * new. On a weak network nobody waits for a trip that is there.
 */
export const openTripDetails: (bookingId: number) => Promise<void> = withDependencies(
  atomicAction(_openTripDetails),
  ServiceKeys.BookingStore,
  ServiceKeys.NetworkStore,
);
