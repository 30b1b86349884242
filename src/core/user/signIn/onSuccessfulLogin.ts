import type { Credentials } from '../../../platform/identityProvider';
import { atomicAction } from '../../di/atomicAction';
import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { getErrorMessage } from '../../errorMessage';
import type { JwtTokenDecoder } from '../../services/tools/jwtTokenDecoder';
import type { userStore } from '../../stores/userStore';
import type { Auth0TrackingHelper } from '../analytics/auth0TrackingHelper';
import type { AuthenticateTrackingScreen } from '../analytics/authenticateTracking';
import { forgetEarlierSession } from '../session/forgetEarlierSession';
import { sessions } from '../session/sessions';
import type { UserAuthenticationStoreHandler } from '../session/userAuthenticationStoreHandler';
import type { adaptAuth0JwtToken } from './adaptAuth0JwtToken';
import type { onAuthorizationError } from './onAuthorizationError';

type StoreHandler = Pick<
  UserAuthenticationStoreHandler,
  'callGetUserInformationEndpoint' | 'adaptUser' | 'saveUserToUserStorage'
>;

/** Turns fresh credentials into a stored traveller whom the whole app sees. Without one, nothing of them stays. */
export const _onSuccessfulLogin = async function onSuccessfulLogin(
  decoder: Pick<JwtTokenDecoder, 'decode'>,
  adaptToken: typeof adaptAuth0JwtToken,
  storeHandler: StoreHandler,
  store: Pick<typeof userStore, 'setState'>,
  tracking: Pick<Auth0TrackingHelper, 'trackSignInSuccess'>,
  loadTravelBuddies: () => Promise<unknown>,
  markFailure: typeof onAuthorizationError,
  keepCredentials: (credentials: Credentials) => Promise<unknown>,
  prefetchTrips: (skipCache: boolean) => Promise<unknown>,
  widgetBookings: { synchroniseData(): Promise<unknown> },
  screenName: AuthenticateTrackingScreen,
  credentials: Credentials,
): Promise<boolean> {
  await forgetEarlierSession();
  const isSameSession = sessions.join();
  try {
    const { strategy: platform } = adaptToken(decoder.decode(credentials.idToken ?? ''));
    await keepCredentials(credentials);
    const record = await storeHandler.callGetUserInformationEndpoint(platform);
    if (!isSameSession()) {
      throw new Error('another session has begun');
    }
    const user = storeHandler.adaptUser(record, platform);
    await storeHandler.saveUserToUserStorage(user, platform);
    store.setState((state) => ({ user: state.user.success(user) }));
    await tracking.trackSignInSuccess(platform, screenName);
    await loadTravelBuddies();
    // What is on the device is as new as the session. The trips tab may have begun to load the same.
    void prefetchTrips(false);
    void widgetBookings.synchroniseData();
    return true;
  } catch (error) {
    if (isSameSession()) {
      await forgetEarlierSession();
      markFailure(error);
    }
    throw new Error(`user error: ${getErrorMessage(error)}`);
  }
};

/** A failure is reported with the screen alone: the other arguments hold credentials. */
const onlyScreenName = (...args: Parameters<typeof _onSuccessfulLogin>) => ({ screenName: args[10] });

/** Tells whether somebody is signed in now. */
export type OnSuccessfulLogin = (
  screenName: AuthenticateTrackingScreen,
  credentials: Credentials,
) => Promise<boolean>;

export const onSuccessfulLogin: OnSuccessfulLogin = withDependencies(
  atomicAction(_onSuccessfulLogin, false, onlyScreenName),
  ServiceKeys.JwtTokenDecoder,
  ServiceKeys.AdaptAuth0JwtToken,
  ServiceKeys.AuthenticationStoreHandler,
  ServiceKeys.UserStore,
  ServiceKeys.Auth0TrackingHelper,
  ServiceKeys.SetTravelBuddies,
  ServiceKeys.OnAuthorizationError,
  ServiceKeys.SaveCredentials,
  ServiceKeys.PrefetchTrips,
  ServiceKeys.WidgetBookingsRepository,
);
