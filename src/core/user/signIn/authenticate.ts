import type { Credentials } from '../../../platform/identityProvider';
import { signInWindow } from '../../../platform/signInWindow';
import { atomicAction, handleActionError } from '../../di/atomicAction';
import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { getErrorMessage } from '../../errorMessage';
import type { LocalDeviceUtility } from '../../services/device/localDeviceUtility';
import { showErrorToast } from '../../services/events/showToast';
import type { userStore } from '../../stores/userStore';
import type { Auth0TrackingHelper } from '../analytics/auth0TrackingHelper';
import { AuthenticateTrackingScreen } from '../analytics/authenticateTracking';
import type { Auth0Service } from './auth0Service';
import { Auth0Screen } from './auth0Vocabulary';
import type { OnSuccessfulLogin } from './onSuccessfulLogin';

const EMAIL_VERIFICATION_PENDING = 'EMAIL_VERIFICATION_PENDING';
const CANCELLED = 'cancelled';

type Tracking = Omit<Auth0TrackingHelper, 'trackSignInSuccess'>;
type Store = Pick<typeof userStore, 'getState' | 'setState'>;

/** From the provider's page to a traveller whom the app shows, or to what has kept it from that. */
async function signIn(
  device: Pick<LocalDeviceUtility, 'isAndroid'>,
  authorize: () => Promise<Credentials>,
  tracking: Tracking,
  handleLogin: OnSuccessfulLogin,
  store: Store,
  screenName: AuthenticateTrackingScreen,
): Promise<boolean | undefined> {
  const { user, authToken } = store.getState();
  const showLoading = () => store.setState({ user: user.load(), authToken: authToken.load() });
  try {
    let credentials: Credentials;
    if (device.isAndroid()) {
      credentials = await authorize();
      showLoading();
    } else {
      showLoading();
      credentials = await authorize();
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
}

/**
 * Signs the traveller in or up on the identity provider's page. True once that succeeded; false when the
 * traveller cancelled or must confirm the e-mail address first; nothing after any other failure.
 */
export const _authenticate = async function authenticate(
  device: Pick<LocalDeviceUtility, 'isAndroid'>,
  identity: Pick<Auth0Service, 'authorize'>,
  tracking: Tracking,
  handleLogin: OnSuccessfulLogin,
  store: Store,
  screenName: AuthenticateTrackingScreen,
  screenHint: Auth0Screen = Auth0Screen.LogIn,
): Promise<boolean | undefined> {
  tracking.trackAuthenticateCTAClick(screenName, screenHint);
  const authorize = () => identity.authorize(screenHint);
  return signIn(device, authorize, tracking, handleLogin, store, screenName);
};

/** Goes on with a sign-in whose page comes back late. Tells whether there was one, whatever has come of it. */
export const _resumeSignIn = async function resumeSignIn(
  device: Pick<LocalDeviceUtility, 'isAndroid'>,
  identity: Pick<Auth0Service, 'resume'>,
  tracking: Tracking,
  handleLogin: OnSuccessfulLogin,
  store: Store,
): Promise<boolean> {
  const authorize = await identity.resume();
  if (!authorize) {
    return false;
  }
  await signIn(device, authorize, tracking, handleLogin, store, lastScreen);
  return true;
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

const resumeOnce = withDependencies(
  atomicAction(_resumeSignIn, true, () => ({}), reportAndTell),
  ServiceKeys.LocalDeviceUtility,
  ServiceKeys.Auth0Service,
  ServiceKeys.Auth0TrackingHelper,
  ServiceKeys.OnSuccessfulLogin,
  ServiceKeys.UserStore,
);

let isUnderWay = false;
/** Where the traveller has begun to sign in. An app that was ended since then shows its home. */
let lastScreen: AuthenticateTrackingScreen = AuthenticateTrackingScreen.Home;

async function oneAtATime<T>(work: () => Promise<T>): Promise<T | undefined> {
  if (isUnderWay) {
    return undefined;
  }
  isUnderWay = true;
  try {
    return await work();
  } finally {
    isUnderWay = false;
    signInWindow.close();
  }
}

/**
 * The one way to sign in or up, for every screen, and to be called in the press itself. A second tap does nothing: the
 * provider's page opens once.
 */
export const authenticate: typeof authenticateOnce = (...screen) =>
  oneAtATime(() => {
    signInWindow.open();
    [lastScreen] = screen;
    return authenticateOnce(...screen);
  });

/** For a way back from the provider's page that nobody waits for any more: see `links`. */
export const resumeSignIn = (): Promise<boolean | undefined> => oneAtATime(resumeOnce);
