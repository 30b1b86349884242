import { onUncaughtError } from './uncaughtErrors.native';

test('phones tell of thrown errors and, in released apps, of rejected promises', () => {
  const display = jest.fn();
  let handle: (error: unknown, isFatal?: boolean) => void = display;
  const enablePromiseRejectionTracker = jest.fn();
  Object.assign(globalThis, {
    __DEV__: false,
    ErrorUtils: {
      getGlobalHandler: () => handle,
      setGlobalHandler: (next: typeof handle) => (handle = next),
    },
    HermesInternal: { enablePromiseRejectionTracker },
  });
  const report = jest.fn();
  onUncaughtError(report);
  handle('thrown', true);
  expect(display).toHaveBeenCalledWith('thrown', true);
  const [{ onUnhandled }] = enablePromiseRejectionTracker.mock.calls[0];
  onUnhandled(1, 'rejected');
  expect(report.mock.calls).toEqual([['thrown'], ['rejected']]);
});
