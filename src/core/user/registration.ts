import { diContainer } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import {
  type EncryptedAuthenticationTokenProvider,
  encryptedAuthenticationTokenProvider,
} from '../networking/tokens/encryptedAuthenticationTokenProvider';
import { userStore } from '../stores/userStore';
import { type Auth0TrackingHelper, auth0TrackingHelper } from './analytics/auth0TrackingHelper';
import {
  type ClearUserAuthenticationState,
  clearUserAuthenticationState,
} from './analytics/clearUserAuthenticationState';
import type { SignInUserPropertyTrackerSetter } from './analytics/signInUserPropertyTrackerSetter';
import {
  type TrackUserAuthenticationState,
  trackUserAuthenticationState,
} from './analytics/trackUserAuthenticationState';
import { setTravelBuddies } from './session/setTravelBuddies';
import type { UserAuthenticationStoreHandler } from './session/userAuthenticationStoreHandler';
import { adaptAuth0JwtToken } from './signIn/adaptAuth0JwtToken';
import { getCommonAuthorizationParams } from './signIn/auth0Parameters';
import { Auth0Service } from './signIn/auth0Service';
import { onAuthorizationError } from './signIn/onAuthorizationError';
import { type OnSuccessfulLogin, onSuccessfulLogin } from './signIn/onSuccessfulLogin';
import { saveCredentials } from './signIn/saveCredentials';
import { type EncryptedUserStorage, encryptedUserStorage } from './storage/encryptedUserStorage';
import { signInUserPropertyTrackerSetter, userAuthenticationStoreHandler } from './userSession';

declare module '../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.AuthenticationTokenProvider]: EncryptedAuthenticationTokenProvider;
    [ServiceKeys.SignInUserPropertyTracker]: SignInUserPropertyTrackerSetter;
    [ServiceKeys.AuthenticationStoreHandler]: UserAuthenticationStoreHandler;
    [ServiceKeys.UserStore]: typeof userStore;
    [ServiceKeys.GetCommonAuthorizationParams]: typeof getCommonAuthorizationParams;
    [ServiceKeys.Auth0Service]: Auth0Service;
    [ServiceKeys.AdaptAuth0JwtToken]: typeof adaptAuth0JwtToken;
    [ServiceKeys.Auth0TrackingHelper]: Auth0TrackingHelper;
    [ServiceKeys.OnSuccessfulLogin]: OnSuccessfulLogin;
    [ServiceKeys.UserStorage]: EncryptedUserStorage;
    [ServiceKeys.SetTravelBuddies]: typeof setTravelBuddies;
    [ServiceKeys.OnAuthorizationError]: typeof onAuthorizationError;
    [ServiceKeys.SaveCredentials]: typeof saveCredentials;
    [ServiceKeys.TrackUserAuthenticationState]: TrackUserAuthenticationState;
    [ServiceKeys.ClearUserAuthenticationState]: ClearUserAuthenticationState;
  }
}

diContainer.register(ServiceKeys.AuthenticationTokenProvider, () => encryptedAuthenticationTokenProvider);
diContainer.register(ServiceKeys.SignInUserPropertyTracker, () => signInUserPropertyTrackerSetter);
diContainer.register(ServiceKeys.AuthenticationStoreHandler, () => userAuthenticationStoreHandler);
diContainer.register(ServiceKeys.UserStore, () => userStore);
diContainer.register(ServiceKeys.GetCommonAuthorizationParams, () => getCommonAuthorizationParams);
diContainer.register(ServiceKeys.Auth0Service, () => Auth0Service.getInstance());
diContainer.register(ServiceKeys.AdaptAuth0JwtToken, () => adaptAuth0JwtToken);
diContainer.register(ServiceKeys.Auth0TrackingHelper, () => auth0TrackingHelper);
diContainer.register(ServiceKeys.OnSuccessfulLogin, () => onSuccessfulLogin);
diContainer.register(ServiceKeys.UserStorage, () => encryptedUserStorage);
diContainer.register(ServiceKeys.SetTravelBuddies, () => setTravelBuddies);
diContainer.register(ServiceKeys.OnAuthorizationError, () => onAuthorizationError);
diContainer.register(ServiceKeys.SaveCredentials, () => saveCredentials);
diContainer.register(ServiceKeys.TrackUserAuthenticationState, () => trackUserAuthenticationState);
diContainer.register(ServiceKeys.ClearUserAuthenticationState, () => clearUserAuthenticationState);
