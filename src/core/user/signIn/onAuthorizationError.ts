import { atomicAction } from '../../di/atomicAction';
import { userStore } from '../../stores/userStore';

export const _onAuthorizationError = function onAuthorizationError(
  error: unknown,
  store: Pick<typeof userStore, 'setState'> = userStore,
) {
  store.setState(({ user, authToken }) => ({
    user: user.failure(error),
    authToken: authToken.failure(error),
    travelBuddies: [],
  }));
};

export const onAuthorizationError = atomicAction(_onAuthorizationError);
