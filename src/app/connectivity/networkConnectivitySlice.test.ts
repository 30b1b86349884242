import { playAppState } from '../../../testing/playAppState';
import { createSlicedStore } from '../../core/stores/createStore';
import { createNetworkConnectivityActions, createNetworkConnectivitySlice } from './networkConnectivitySlice';

test('a change of the connection is told once, and its return reruns the start-up work when asked to', () => {
  const start = jest.fn(async () => undefined);
  const setDefaultEventParameters = jest.fn(async () => undefined);
  const createActions = createNetworkConnectivityActions(
    { start },
    { setDefaultEventParameters },
    { run: async () => undefined },
  );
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

test('who comes back after half an hour finds what has changed', () => {
  jest.useFakeTimers();
  const run = jest.fn(async () => undefined);
  const change = playAppState();
  const createActions = createNetworkConnectivityActions(
    { start: async () => undefined },
    { setDefaultEventParameters: async () => undefined },
    { run },
  );
  createSlicedStore(createNetworkConnectivitySlice(createActions)).getState().synchronise();
  const leaveFor = (minutes: number) => {
    change('inactive');
    jest.advanceTimersByTime((minutes / 2) * 60_000);
    change('background');
    jest.advanceTimersByTime((minutes / 2) * 60_000);
    change('active');
  };
  leaveFor(29);
  expect(run).not.toHaveBeenCalled();
  leaveFor(31);
  expect(run).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
