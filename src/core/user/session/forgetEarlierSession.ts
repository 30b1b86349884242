import { atomicAction } from '../../di/atomicAction';
import { NetworkingClientServiceGroup } from '../../networking/endpoints/networkingClientService';
import { apiCachedKeyGroupManager } from '../userSession';
import { resetBookings } from './resetBookings';
import { sessions } from './sessions';

/**
 * A sign-in that failed halfway leaves a session that nobody signs out of. Its trips may be here already: the next
 * traveller must not meet them.
 */
export const _forgetEarlierSession = async function forgetEarlierSession(
  cachedReplies: Pick<typeof apiCachedKeyGroupManager, 'clean'> = apiCachedKeyGroupManager,
  resetBookingsAction: () => Promise<unknown> = resetBookings,
) {
  sessions.begin();
  await resetBookingsAction();
  await cachedReplies.clean(NetworkingClientServiceGroup.User);
};

export const forgetEarlierSession = atomicAction(_forgetEarlierSession);
