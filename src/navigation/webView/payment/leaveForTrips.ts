import { BookingNavigationHelper } from '../../helpers/bookingNavigationHelper';

/** From a payment that was sent the only way leads to the trips: whatever lies before it would pay a second time. */
export function leaveForTrips(navigation: { popToTop: () => void }): void {
  navigation.popToTop();
  BookingNavigationHelper.navigateToBookingsScreen();
}
