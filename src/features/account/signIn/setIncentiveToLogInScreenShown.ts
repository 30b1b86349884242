import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import type { trackSignInModalShown } from './signInModalTracking';

export const _setIncentiveToLogInScreenShown = function setIncentiveToLogInScreenShown(
  trackShown: typeof trackSignInModalShown,
  analytics: Analytics,
) {
  trackShown(AuthenticateTrackingScreen.Home, analytics);
};

export const setIncentiveToLogInScreenShown = withDependencies(
  atomicAction(_setIncentiveToLogInScreenShown),
  ServiceKeys.TrackSignInModalShown,
  ServiceKeys.AnalyticsTrackerApi,
);
