import { shareSheet } from '../../../platform/shareSheet';
import { atomicAction } from '../../di/atomicAction';
import { NetworkingClientServiceGroup } from '../../networking/endpoints/networkingClientService';
import { encryptedAuthenticationTokenProvider } from '../../networking/tokens/encryptedAuthenticationTokenProvider';
import { encryptedUserStorage } from '../storage/encryptedUserStorage';
import { apiCachedKeyGroupManager } from '../userSession';

/**
 * Removes what a sign-out has left on the device, should the app have ended too early. Only a storage that can be read
 * tells that nobody is signed in.
 */
export const _finishSignOut = async function finishSignOut(
  tokenProvider: Pick<
    typeof encryptedAuthenticationTokenProvider,
    'get'
  > = encryptedAuthenticationTokenProvider,
  userStorage: Pick<typeof encryptedUserStorage, 'isEmpty'> = encryptedUserStorage,
  cachedReplies: Pick<typeof apiCachedKeyGroupManager, 'clean'> = apiCachedKeyGroupManager,
  sheet: Pick<typeof shareSheet, 'forgetDocuments'> = shareSheet,
) {
  if ((await tokenProvider.get()) || !(await userStorage.isEmpty().catch(() => false))) {
    return;
  }
  await cachedReplies.clean(NetworkingClientServiceGroup.User);
  sheet.forgetDocuments();
};

export const finishSignOut = atomicAction(_finishSignOut);
