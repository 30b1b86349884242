import { createSlicedStore } from '../../core/stores/createStore';
import { createNetworkConnectivityActions, createNetworkConnectivitySlice } from './networkConnectivitySlice';

test('a change of the connection is told once, and its return reruns the start-up work when asked to', () => {
  const start = jest.fn(async () => undefined);
  const setDefaultEventParameters = jest.fn(async () => undefined);
  const createActions = createNetworkConnectivityActions({ start }, { setDefaultEventParameters });
  const store = createSlicedStore(createNetworkConnectivitySlice(createActions));
  const { onOnline, onOffline, synchronise } = store.getState();

  onOnline();
  expect(setDefaultEventParameters).not.toHaveBeenCalled();
  onOffline();
  onOffline();
  expect(setDefaultEventParameters.mock.calls).toEqual([[{ user_is_offline: 'true' }]]);
  onOnline();
  expect(start).not.toHaveBeenCalled();

  synchronise();
  onOffline();
  expect(start).not.toHaveBeenCalled();
  onOnline();
  expect(start).toHaveBeenCalledTimes(1);
  expect(store.getState().hasConnection).toBe(true);
});
