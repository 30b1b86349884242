import { atomicAction } from '../../di/atomicAction';
import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { EncryptedAuthenticationTokenProvider } from '../../networking/tokens/encryptedAuthenticationTokenProvider';
import type { EncryptedStorageMPTokenProvider } from '../../networking/tokens/encryptedStorageMPTokenProvider';
import type { Analytics } from '../../services/analytics/analyticsTrackerApi';
import { ConsentType } from '../../services/consent/consentVocabulary';
import type { HasSpecificConsentsInStore } from '../../services/consent/hasSpecificConsentsInStore';
import type { JwtTokenDecoder } from '../../services/tools/jwtTokenDecoder';
import type { EncryptedUserStorage } from '../storage/encryptedUserStorage';
import { AuthenticationUserProperty } from './authenticationUserProperty';
import type { ClearUserAuthenticationState } from './clearUserAuthenticationState';
import { getIdentifiedUser } from './getIdentifiedUser';
import type { updateAttributionUserId } from './updateAttributionUserId';

/** Tells analytics and attribution whose session is stored on this device. Who refuses to be measured isn't named. */
export const _trackUserAuthenticationState = async function trackUserAuthenticationState(
  tokenProvider: Pick<EncryptedAuthenticationTokenProvider, 'get'>,
  userStorage: Pick<EncryptedUserStorage, 'get'>,
  mpTokenProvider: Pick<EncryptedStorageMPTokenProvider, 'get'>,
  decoder: JwtTokenDecoder,
  analytics: Pick<Analytics, 'setUserId' | 'setUserProperty' | 'setDefaultEventParameters' | 'setTags'>,
  clearAuthenticationState: ClearUserAuthenticationState,
  updateAttribution: typeof updateAttributionUserId,
  hasConsents: HasSpecificConsentsInStore,
) {
  const [token, storedUser, mpToken] = await Promise.all([
    tokenProvider.get(),
    userStorage.get(),
    mpTokenProvider.get(),
  ]);
  if (mpToken) {
    const { id, uuid } = decoder.decode(mpToken);
    await analytics.setDefaultEventParameters({ user_session_id: id, user_uid: uuid });
  }
  const user = getIdentifiedUser(token, storedUser);
  if (!user) {
    await clearAuthenticationState();
    return;
  }
  if (hasConsents([ConsentType.Measurement])) {
    const { hashedAccountID, hashedSuperAccountID } = user.accountIdentifiers;
    await analytics.setUserId(hashedAccountID ?? null);
    updateAttribution(hashedAccountID);
    await analytics.setDefaultEventParameters({
      user_accountId: hashedAccountID,
      user_superAccountId: hashedSuperAccountID,
    });
  } else {
    await clearAuthenticationState();
  }
  await analytics.setUserProperty(AuthenticationUserProperty.LoggedIn, 'true');
  await analytics.setUserProperty(AuthenticationUserProperty.LoginType, user.signInPlatform ?? '');
  await analytics.setTags({ isBeta: String(user.isBetaUser()) });
};

export type TrackUserAuthenticationState = () => Promise<void>;

export const trackUserAuthenticationState: TrackUserAuthenticationState = withDependencies(
  atomicAction(_trackUserAuthenticationState),
  ServiceKeys.AuthenticationTokenProvider,
  ServiceKeys.UserStorage,
  ServiceKeys.EncryptedStorageMPTokenProvider,
  ServiceKeys.JwtTokenDecoder,
  ServiceKeys.AnalyticsTrackerApi,
  ServiceKeys.ClearUserAuthenticationState,
  ServiceKeys.UpdateAttributionUserId,
  ServiceKeys.HasSpecificConsentsInStore,
);
