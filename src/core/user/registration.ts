import { type Bound, diContainer } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import { encryptedAuthenticationTokenProvider } from '../networking/tokens/encryptedAuthenticationTokenProvider';
import { userStore } from '../stores/userStore';
import { auth0TrackingHelper } from './analytics/auth0TrackingHelper';
import { clearUserAuthenticationState } from './analytics/clearUserAuthenticationState';
import { trackUserAuthenticationState } from './analytics/trackUserAuthenticationState';
import { setTravelBuddies } from './session/setTravelBuddies';
import { adaptAuth0JwtToken } from './signIn/adaptAuth0JwtToken';
import { getCommonAuthorizationParams } from './signIn/auth0Parameters';
import { Auth0Service } from './signIn/auth0Service';
import { onAuthorizationError } from './signIn/onAuthorizationError';
import { onSuccessfulLogin } from './signIn/onSuccessfulLogin';
import { saveCredentials } from './signIn/saveCredentials';
import { encryptedUserStorage } from './storage/encryptedUserStorage';
import { signInUserPropertyTrackerSetter, userAuthenticationStoreHandler } from './userSession';

const services = {
  [ServiceKeys.AuthenticationTokenProvider]: () => encryptedAuthenticationTokenProvider,
  [ServiceKeys.SignInUserPropertyTracker]: () => signInUserPropertyTrackerSetter,
  [ServiceKeys.AuthenticationStoreHandler]: () => userAuthenticationStoreHandler,
  [ServiceKeys.UserStore]: () => userStore,
  [ServiceKeys.GetCommonAuthorizationParams]: () => getCommonAuthorizationParams,
  [ServiceKeys.Auth0Service]: () => Auth0Service.getInstance(),
  [ServiceKeys.AdaptAuth0JwtToken]: () => adaptAuth0JwtToken,
  [ServiceKeys.Auth0TrackingHelper]: () => auth0TrackingHelper,
  [ServiceKeys.OnSuccessfulLogin]: () => onSuccessfulLogin,
  [ServiceKeys.UserStorage]: () => encryptedUserStorage,
  [ServiceKeys.SetTravelBuddies]: () => setTravelBuddies,
  [ServiceKeys.OnAuthorizationError]: () => onAuthorizationError,
  [ServiceKeys.SaveCredentials]: () => saveCredentials,
  [ServiceKeys.TrackUserAuthenticationState]: () => trackUserAuthenticationState,
  [ServiceKeys.ClearUserAuthenticationState]: () => clearUserAuthenticationState,
};

declare module '../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
