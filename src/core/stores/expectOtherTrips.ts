import { clock } from '../../platform/clock';
import { type BookingsState, bookingsStore } from './bookingsStore';

const LONGEST_WAIT_MS = 60 * 60 * 1000;

/**
 * Until a list brings other trips than the one before, each visit to "My trips" asks for all of them anew: an address
 * was linked, whose trips come once it is confirmed, or removed, or a payment may have gone through.
 */
export const expectOtherTrips = (): void => bookingsStore.setState({ otherTripsExpectedSince: clock.now() });

/** The device's clock may have been put back meanwhile. */
export const areOtherTripsExpected = ({ otherTripsExpectedSince: since }: BookingsState): boolean =>
  since !== undefined && Math.abs(clock.now() - since) < LONGEST_WAIT_MS;
