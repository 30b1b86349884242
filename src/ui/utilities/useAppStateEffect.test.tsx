import { act, renderHook } from '@testing-library/react-native';
import { type AppStateStatus, appState } from '../../platform/appState';
import { useAppStateEffect } from './useAppStateEffect';

test('answers each arrival in the state once', async () => {
  let report: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(appState, 'getCurrent').mockReturnValue('active');
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  const callback = jest.fn();
  await renderHook(() => useAppStateEffect('active', callback));
  const counts: number[] = [];
  for (const state of ['active', 'background', 'active', 'active', 'inactive', 'active'] as const) {
    await act(async () => report(state));
    counts.push(callback.mock.calls.length);
  }
  expect(counts).toEqual([0, 0, 1, 1, 1, 2]);
});
