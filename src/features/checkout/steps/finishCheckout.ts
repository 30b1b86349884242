import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { leaveForTrips } from '../../../navigation/webView/payment/leaveForTrips';
import { BookingTrackingEventAction, BookingTrackingEventName } from '../../trips/bookingTracking';

/** The way on from a confirmed order. */
export function finishCheckout(navigation: { popToTop: () => void }): void {
  void AnalyticsTrackerApi.getInstance().log(BookingTrackingEventName.ThankYouPageClicked, {
    event_action: BookingTrackingEventAction.Click,
  });
  leaveForTrips(navigation);
}
