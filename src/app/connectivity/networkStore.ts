import { type Analytics, AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { localNetworkUtility } from '../../core/services/device/localNetworkUtility';
import { createStore, type Store } from '../../core/stores/createStore';
import { MultiTaskListener } from '../startUp/multiTaskListener';
import { analyticsWithRemoteValuesLoader, sessionLoader } from '../startUp/startUpTasks';

export type NetworkState = {
  /** Taken for granted until the device says otherwise. */
  hasConnection: boolean;
  /** Nothing tells of a lost connection before the first screen shows. */
  isReadyToShowNetworkAlert: boolean;
  onOnline: () => void;
  onOffline: () => void;
  /** From now on the start-up work that needs a connection runs again whenever it comes back. */
  synchronise: () => void;
};

export function createNetworkStore(
  reconnection: Pick<MultiTaskListener, 'start'>,
  analytics: Pick<Analytics, 'setDefaultEventParameters'>,
): Store<NetworkState> {
  const setConnection = (hasConnection: boolean) => {
    if (store.getState().hasConnection === hasConnection) {
      return;
    }
    void analytics.setDefaultEventParameters({ user_is_offline: String(!hasConnection) });
    store.setState({ hasConnection });
  };
  const store = createStore<NetworkState>({
    hasConnection: true,
    isReadyToShowNetworkAlert: false,
    onOnline: () => setConnection(true),
    onOffline: () => setConnection(false),
    synchronise: () => {
      store.subscribe(({ hasConnection }) => {
        if (hasConnection) {
          void reconnection.start();
        }
      });
    },
  });
  return store;
}

export const networkStore = createNetworkStore(
  new MultiTaskListener([sessionLoader, analyticsWithRemoteValuesLoader]),
  AnalyticsTrackerApi.getInstance(),
);
localNetworkUtility.subscribe(networkStore.getState());
