import type { StoreApi } from 'zustand';
import type { Analytics } from '../../core/services/analytics/analyticsTrackerApi';
import { onLongAbsence } from '../../ui/utilities/onLongAbsence';
import type { MultiTaskListener } from '../startUp/multiTaskListener';
import type { Task } from '../startUp/task';

const initialState = {
  /** Taken for granted until the device says otherwise. */
  hasConnection: true,
  /** Nothing tells of a lost connection before the first screen shows. */
  isReadyToShowNetworkAlert: false,
};

type NetworkConnectivityActions = {
  onOnline: () => void;
  onOffline: () => void;
  /** From now on the start-up work that needs a connection runs again when that, or the traveller, comes back. */
  synchronise: () => void;
};

type NetworkState = typeof initialState & NetworkConnectivityActions;

type CreateActions = (store: StoreApi<NetworkState>) => NetworkConnectivityActions;

export function createNetworkConnectivityActions(
  reconnectionListener: Pick<MultiTaskListener, 'start'>,
  analyticsTracker: Pick<Analytics, 'setDefaultEventParameters'>,
  /** A sleeping phone tells of no lost connection. */
  returnTask: Pick<Task, 'run'>,
): CreateActions {
  return (store) => {
    const setConnection = (hasConnection: boolean) => {
      if (store.getState().hasConnection === hasConnection) {
        return;
      }
      void analyticsTracker.setDefaultEventParameters({ user_is_offline: String(!hasConnection) });
      store.setState({ hasConnection });
    };
    return {
      onOnline: () => setConnection(true),
      onOffline: () => setConnection(false),
      synchronise: () => {
        store.subscribe(({ hasConnection }) => {
          if (hasConnection) {
            void reconnectionListener.start();
          }
        });
        onLongAbsence(() => void returnTask.run());
      },
    };
  };
}

export const createNetworkConnectivitySlice =
  (createActions: CreateActions) =>
  (store: StoreApi<NetworkState>): NetworkState => ({ ...initialState, ...createActions(store) });
