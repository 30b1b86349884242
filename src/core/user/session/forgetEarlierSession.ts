import { otherWindows } from '../../../platform/otherWindows';
import { atomicAction } from '../../di/atomicAction';
import { NetworkingClientServiceGroup } from '../../networking/endpoints/networkingClientService';
import { encryptedAuthenticationTokenProvider } from '../../networking/tokens/encryptedAuthenticationTokenProvider';
import { Auth0Service } from '../signIn/auth0Service';
import { encryptedUserStorage } from '../storage/encryptedUserStorage';
import { apiCachedKeyGroupManager } from '../userSession';
import { resetBookings } from './resetBookings';
import { sessions } from './sessions';
import { SIGNED_OUT } from './signOut';

/**
 * A sign-in that fails halfway leaves a session that nobody sees and nobody can sign out of. Its trips may be here
 * already: the next traveller must not meet them. What was typed stays.
 */
export const _forgetEarlierSession = async function forgetEarlierSession(
  cachedReplies: Pick<typeof apiCachedKeyGroupManager, 'clean'> = apiCachedKeyGroupManager,
  resetBookingsAction: () => Promise<unknown> = resetBookings,
  tokenProvider: Pick<
    typeof encryptedAuthenticationTokenProvider,
    'remove'
  > = encryptedAuthenticationTokenProvider,
  userStorage: Pick<typeof encryptedUserStorage, 'remove'> = encryptedUserStorage,
  identity: Pick<Auth0Service, 'clearCredentials'> = Auth0Service.getInstance(),
) {
  sessions.begin();
  await Promise.all([tokenProvider.remove(), userStorage.remove()]);
  await resetBookingsAction();
  await cachedReplies.clean(NetworkingClientServiceGroup.User);
  await identity.clearCredentials();
  // A browser has one storage: whoever is signed in in another window would go on with the next one's token.
  otherWindows.tell(SIGNED_OUT);
};

export const forgetEarlierSession = atomicAction(_forgetEarlierSession);
