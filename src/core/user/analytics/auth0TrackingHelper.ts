import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { Analytics } from '../../services/analytics/analyticsTrackerApi';
import { Auth0Screen } from '../signIn/auth0Vocabulary';
import type { SignInPlatform } from '../user';
import {
  AuthenticateTrackingAction,
  AuthenticateTrackingLabel,
  type AuthenticateTrackingScreen,
} from './authenticateTracking';
import type { TrackUserAuthenticationState } from './trackUserAuthenticationState';

const EVENT = 'sign_in';

const labels: Record<Auth0Screen, string> = {
  [Auth0Screen.LogIn]: AuthenticateTrackingLabel.LogIn,
  [Auth0Screen.SignUp]: AuthenticateTrackingLabel.SignUp,
};

function trackAuthenticateCTAClick(
  analytics: Pick<Analytics, 'log'>,
  screenName: AuthenticateTrackingScreen,
  screenHint: Auth0Screen = Auth0Screen.LogIn,
) {
  void analytics.log(EVENT, {
    event_action: AuthenticateTrackingAction.Click,
    app_screen_name: screenName,
    event_label: labels[screenHint],
  });
}

/** The event carries the fresh identity, so that is told first. */
async function trackSignInSuccess(
  analytics: Pick<Analytics, 'log'>,
  trackAuthenticationState: TrackUserAuthenticationState,
  platform: SignInPlatform | undefined,
  screenName: AuthenticateTrackingScreen,
) {
  await trackAuthenticationState();
  void analytics.log(EVENT, {
    event_action: AuthenticateTrackingAction.LoginSuccess,
    app_screen_name: screenName,
    event_label: platform,
  });
}

function trackSignUpSuccess(analytics: Pick<Analytics, 'log'>, screenName: AuthenticateTrackingScreen) {
  void analytics.log(EVENT, {
    event_action: AuthenticateTrackingAction.RegistrationSuccess,
    app_screen_name: screenName,
  });
}

function trackCancelClick(analytics: Pick<Analytics, 'log'>, screenName: AuthenticateTrackingScreen) {
  void analytics.log(EVENT, {
    event_action: AuthenticateTrackingAction.Cancel,
    app_screen_name: screenName,
  });
}

export type Auth0TrackingHelper = {
  trackAuthenticateCTAClick(screenName: AuthenticateTrackingScreen, screenHint?: Auth0Screen): void;
  trackSignInSuccess(
    platform: SignInPlatform | undefined,
    screenName: AuthenticateTrackingScreen,
  ): Promise<void>;
  trackSignUpSuccess(screenName: AuthenticateTrackingScreen): void;
  trackCancelClick(screenName: AuthenticateTrackingScreen): void;
};

/** Counts the outcomes of every attempt to sign in. */
export const auth0TrackingHelper: Auth0TrackingHelper = {
  trackAuthenticateCTAClick: withDependencies(trackAuthenticateCTAClick, ServiceKeys.AnalyticsTrackerApi),
  trackSignInSuccess: withDependencies(
    trackSignInSuccess,
    ServiceKeys.AnalyticsTrackerApi,
    ServiceKeys.TrackUserAuthenticationState,
  ),
  trackSignUpSuccess: withDependencies(trackSignUpSuccess, ServiceKeys.AnalyticsTrackerApi),
  trackCancelClick: withDependencies(trackCancelClick, ServiceKeys.AnalyticsTrackerApi),
};
