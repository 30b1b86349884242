import { atomicAction } from '../../di/atomicAction';
import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { EncryptedAuthenticationTokenProvider } from '../../networking/tokens/encryptedAuthenticationTokenProvider';
import type { Analytics } from '../../services/analytics/analyticsTrackerApi';
import type { EncryptedUserStorage } from '../storage/encryptedUserStorage';
import { AuthenticationUserProperty } from './authenticationUserProperty';
import { getIdentifiedUser } from './getIdentifiedUser';
import type { updateAttributionUserId } from './updateAttributionUserId';

/** They are set again when the trips of the next traveller are there. */
const TRIP_COUNTS = ['number_of_bookings', 'n_of_past_bookings', 'n_of_upcoming_bookings'];

/**
 * Makes analytics and attribution forget the account. While its session is still stored (the traveller only
 * took back a consent) they go on telling that somebody is signed in.
 */
export const _clearUserAuthenticationState = async function clearUserAuthenticationState(
  tokenProvider: Pick<EncryptedAuthenticationTokenProvider, 'get'>,
  userStorage: Pick<EncryptedUserStorage, 'get'>,
  analytics: Pick<Analytics, 'setUserId' | 'setUserProperty' | 'setDefaultEventParameters' | 'setTags'>,
  updateAttribution: typeof updateAttributionUserId,
) {
  const [token, storedUser] = await Promise.all([tokenProvider.get(), userStorage.get()]);
  await analytics.setUserId(null);
  updateAttribution(null);
  await analytics.setDefaultEventParameters({ user_accountId: null, user_superAccountId: null });
  if (!getIdentifiedUser(token, storedUser)) {
    await analytics.setUserProperty(AuthenticationUserProperty.LoggedIn, 'false');
    await analytics.setUserProperty(AuthenticationUserProperty.LoginType, 'none');
    await analytics.setTags({ isBeta: 'false' });
    await Promise.all(TRIP_COUNTS.map((name) => analytics.setUserProperty(name, '0')));
  }
};

export type ClearUserAuthenticationState = () => Promise<void>;

export const clearUserAuthenticationState: ClearUserAuthenticationState = withDependencies(
  atomicAction(_clearUserAuthenticationState),
  ServiceKeys.AuthenticationTokenProvider,
  ServiceKeys.UserStorage,
  ServiceKeys.AnalyticsTrackerApi,
  ServiceKeys.UpdateAttributionUserId,
);
