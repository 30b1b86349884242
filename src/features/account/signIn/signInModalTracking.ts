import { type Analytics, AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import {
  AuthenticateTrackingAction,
  AuthenticateTrackingLabel,
  type AuthenticateTrackingScreen,
} from '../../../core/user/analytics/authenticateTracking';

const EVENT = 'sign_in_modal';

type Tracker = Pick<Analytics, 'log'>;

export function trackSignInModalShown(
  trackingScreen?: AuthenticateTrackingScreen,
  analytics: Tracker = AnalyticsTrackerApi.getInstance(),
): void {
  if (trackingScreen) {
    void analytics.log(EVENT, {
      event_action: AuthenticateTrackingAction.Shown,
      app_screen_name: trackingScreen,
    });
  }
}

export function trackSignInModalClose(
  trackingScreen?: AuthenticateTrackingScreen,
  analytics: Tracker = AnalyticsTrackerApi.getInstance(),
): void {
  if (trackingScreen) {
    void analytics.log(EVENT, {
      event_action: AuthenticateTrackingAction.Click,
      event_label: AuthenticateTrackingLabel.Close,
      app_screen_name: trackingScreen,
    });
  }
}
