import { productAnalytics } from './productAnalytics';
import { telemetry } from './telemetry';

const fetchMock = jest.fn();
const sentNames = () =>
  fetchMock.mock.calls.map(([, { body }]) => JSON.parse(body).map(({ name }: { name: string }) => name));

beforeEach(() => {
  jest.useFakeTimers();
  process.env.EXPO_PUBLIC_TELEMETRY_URL = 'https://telemetry.corvanta.example/events';
  globalThis.fetch = fetchMock.mockReset();
});

test('events go out in batches; what could not be sent goes with the next', async () => {
  fetchMock.mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ ok: true });
  productAnalytics.logEvent('one');
  productAnalytics.logEvent('two');
  expect(fetchMock).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10_000);
  productAnalytics.logEvent('three');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(sentNames()).toEqual([
    ['one', 'two'],
    ['one', 'two', 'three'],
  ]);
});

test('an event that has no JSON text holds up neither the caller nor the others', async () => {
  fetchMock.mockResolvedValue({ ok: true });
  telemetry.record('analytics', { name: 'broken', amount: 1n });
  productAnalytics.logEvent('fine');
  await telemetry.flush();
  expect(sentNames()).toEqual([['fine']]);
});

test('without consent to store analytics, events stay on the device', async () => {
  await productAnalytics.setConsent({ analytics_storage: false });
  productAnalytics.logEvent('quiet');
  await telemetry.flush();
  expect(fetchMock).not.toHaveBeenCalled();
  expect(telemetry.recent().at(-1)).toMatchObject({ name: 'quiet' });
});
