import { atomicAction } from '../../di/atomicAction';
import { Resource } from '../../resource';
import { userStore } from '../../stores/userStore';

export const _clearAuthentication = function clearAuthentication(
  store: Pick<typeof userStore, 'setState'> = userStore,
) {
  store.setState({ authToken: new Resource(), user: new Resource(), travelBuddies: [] });
};

export const clearAuthentication = atomicAction(_clearAuthentication);
