import { atomicAction } from '../../di/atomicAction';
import { userStore } from '../../stores/userStore';
import { mptUserSubscriptionRetriever } from './mptUserSubscriptionRetriever';

export const _onSessionUpdate = async function onSessionUpdate(
  retriever: Pick<typeof mptUserSubscriptionRetriever, 'get'> = mptUserSubscriptionRetriever,
  store: Pick<typeof userStore, 'setState'> = userStore,
) {
  const userSubscription = await retriever.get();
  store.setState({ userSubscription });
};

export const onSessionUpdate = atomicAction(_onSessionUpdate);
