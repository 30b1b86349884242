import { createPull } from './useHomeRefresh';

test.each<[string, number[], boolean[]]>([
  ['a pull of exactly 150 is too short', [-80, -150], []],
  ['a pull refreshes once, however far it goes on', [-100, -151, -180, -160], [true]],
  [
    'back at the top the refresh is over, and the next pull starts another',
    [-160, 0, -160],
    [true, false, true],
  ],
])('%s', (_name, offsets, expected) => {
  const setIsRefreshing = jest.fn();
  const { followOffset } = createPull(setIsRefreshing);
  for (const y of offsets) {
    followOffset(y);
  }
  expect(setIsRefreshing.mock.calls.flat()).toEqual(expected);
});

test('a load that fails at once is not begun again by the same pull', () => {
  const started = jest.fn();
  const { followOffset } = createPull((isRefreshing) => isRefreshing && started());
  followOffset(-200);
  // Whoever loads has ended the refresh by now; the finger is still down.
  followOffset(-201);
  expect(started).toHaveBeenCalledTimes(1);
});
