import { isRecord } from '../../../core/isRecord';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import { BookingTrackingAppScreen, BookingTrackingEventName } from '../bookingTracking';

const UNKNOWN = 'Unknown';

export function logTripsFailure(analytics: Pick<Analytics, 'log'>, failure: unknown): void {
  void analytics.log(BookingTrackingEventName.BookingErrorResponse, {
    app_screen_name: BookingTrackingAppScreen.BookingsList,
    error: failure || UNKNOWN,
    error_detail: (isRecord(failure) && failure.message) || UNKNOWN,
  });
}
