import type { bookingsStore } from '../../../core/stores/bookingsStore';
import type { userStore } from '../../../core/stores/userStore';
import { isPendingBooking, isRefundBooking } from '../../trips/data/bookingStatusHelpers';

/** Who waits for a booking or for money isn't asked how the app is. */
export class CorvantaStoreRatingBookingsChecker {
  constructor(
    private readonly bookings: Pick<typeof bookingsStore, 'getState'>,
    private readonly users: Pick<typeof userStore, 'getState'>,
  ) {}

  isLoggedIn(): boolean {
    return this.users.getState().user.hasData();
  }

  /** Of the trips that are loaded already. */
  hasBookingsWithIssues(): boolean {
    const { data = [] } = this.bookings.getState().tripList;
    return data.some((trip) => isPendingBooking(trip) || isRefundBooking(trip));
  }

  hasAPositiveExperience(): boolean {
    return !this.isLoggedIn() || !this.hasBookingsWithIssues();
  }
}
