import type { Credentials } from '../../../platform/identityProvider';
import { atomicAction, handleActionError } from '../../di/atomicAction';
import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { getErrorMessage } from '../../errorMessage';
import type { LocalDeviceUtility } from '../../services/device/localDeviceUtility';
import { showErrorToast } from '../../services/events/showToast';
import type { userStore } from '../../stores/userStore';
import type { Auth0TrackingHelper } from '../analytics/auth0TrackingHelper';
import type { AuthenticateTrackingScreen } from '../analytics/authenticateTracking';
import type { Auth0Service } from './auth0Service';
import { Auth0Screen } from './auth0Vocabulary';
import type { OnSuccessfulLogin } from './onSuccessfulLogin';

const EMAIL_VERIFICATION_PENDING = 'EMAIL_VERIFICATION_PENDING';
const CANCELLED = 'cancelled';

/**
 * Signs the traveller in or up on the identity provider's page. True once that succeeded; false when the
 * traveller cancelled or must confirm the e-mail address first; nothing after any other failure.
 */
export const _authenticate = async function authenticate(
  device: Pick<LocalDeviceUtility, 'isAndroid'>,
  identity: Pick<Auth0Service, 'authorize'>,
  tracking: Omit<Auth0TrackingHelper, 'trackSignInSuccess'>,
  handleLogin: OnSuccessfulLogin,
  store: Pick<typeof userStore, 'getState' | 'setState'>,
  screenName: AuthenticateTrackingScreen,
  screenHint: Auth0Screen = Auth0Screen.LogIn,
): Promise<boolean | undefined> {
  const { user, authToken } = store.getState();
  const showLoading = () => store.setState({ user: user.load(), authToken: authToken.load() });
  tracking.trackAuthenticateCTAClick(screenName, screenHint);
  try {
    let credentials: Credentials;
    if (device.isAndroid()) {
      credentials = await identity.authorize(screenHint);
      showLoading();
    } else {
      showLoading();
      credentials = await identity.authorize(screenHint);
    }
    if (await handleLogin(screenName, credentials)) {
      return true;
    }
    // It has been reported there.
    showErrorToast();
    return undefined;
  } catch (error) {
    store.setState({ user: user.reset(), authToken: authToken.failure(error), travelBuddies: [] });
    const message = getErrorMessage(error);
    if (message.includes(EMAIL_VERIFICATION_PENDING)) {
      tracking.trackSignUpSuccess(screenName);
      return false;
    }
    if (message.includes(CANCELLED)) {
      tracking.trackCancelClick(screenName);
      return false;
    }
    throw new Error(`authentication error: ${message}`);
  }
};

/** The identity client holds the tenant's settings, so a failure is reported without it. */
const onlyScreen = (...args: Parameters<typeof _authenticate>) => ({
  screenName: args[5],
  screenHint: args[6],
});

/** Only failures that the traveller didn't choose come here. */
const reportAndTell: typeof handleActionError = (...failure) => {
  handleActionError(...failure);
  showErrorToast();
};

const authenticateOnce = withDependencies(
  atomicAction(_authenticate, undefined, onlyScreen, reportAndTell),
  ServiceKeys.LocalDeviceUtility,
  ServiceKeys.Auth0Service,
  ServiceKeys.Auth0TrackingHelper,
  ServiceKeys.OnSuccessfulLogin,
  ServiceKeys.UserStore,
);

let isUnderWay = false;

/** The one way to sign in or up, for every screen. A second tap does nothing: the provider's page opens once. */
export const authenticate: typeof authenticateOnce = async (...screen) => {
  if (isUnderWay) {
    return undefined;
  }
  isUnderWay = true;
  try {
    return await authenticateOnce(...screen);
  } finally {
    isUnderWay = false;
  }
};
