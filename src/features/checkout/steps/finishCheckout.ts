import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import { BookingTrackingEventAction, BookingTrackingEventName } from '../../trips/bookingTracking';

type Navigation = { popToTop: () => void };

/** From a payment that was sent the only way leads to the trips: the steps before it would pay a second time. */
export function leaveForTrips(navigation: Navigation): void {
  navigation.popToTop();
  BookingNavigationHelper.navigateToBookingsScreen();
}

export function finishCheckout(navigation: Navigation): void {
  void AnalyticsTrackerApi.getInstance().log(BookingTrackingEventName.ThankYouPageClicked, {
    event_action: BookingTrackingEventAction.Click,
  });
  leaveForTrips(navigation);
}
