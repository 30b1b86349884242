import { errorTracking } from '../../../platform/errorTracking';
import { telemetry } from '../../../platform/telemetry';
import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { adaptLogAttributes } from './adaptLogAttributes';
import { ErrorMonitoringApi } from './errorMonitoringApi';
import { ErrorMonitoringSentry, handleBreadcrumb } from './errorMonitoringSentry';

const sendNewLoggingEvent = jest.fn();

function bindDeveloperLog() {
  diContainer.register(ServiceKeys.SendNewLoggingEvent, () => sendNewLoggingEvent);
}

test('attributes become short texts', () => {
  const circular: Record<string, unknown> = {};
  circular.self = circular;
  const long = 'x'.repeat(40);
  expect(
    adaptLogAttributes({
      long,
      record: { long },
      count: 12,
      on: true,
      none: null,
      list: [1, 2],
      error: new Error(),
    }),
  ).toEqual({
    long,
    record: `{"long":"${'x'.repeat(16)}`,
    count: '12',
    on: 'true',
    none: 'null',
    list: '[1,2]',
    error: '{}',
  });
  expect(Object.keys(adaptLogAttributes({ run: () => 1, circular, absent: undefined }))).toEqual(['absent']);
  expect(adaptLogAttributes()).toEqual({});
});

test('a failure recorded before there is a developer log still reaches the service, grouped by its name', async () => {
  await ErrorMonitoringApi.getInstance().recordError(new Error('refused'), 'loadTrips', { trips: 3 });
  await ErrorMonitoringApi.getInstance().recordErrorByName('FailedCheck');

  const [first, second] = telemetry.recent();
  expect(first).toMatchObject({
    type: 'error',
    message: 'refused',
    fingerprint: ['loadTrips'],
    tags: { trips: '3' },
  });
  expect(second).toMatchObject({ message: 'FailedCheck', fingerprint: ['FailedCheck'], tags: {} });
});

test.each([
  ['a record with a message', { message: 'refused', headers: { token: 'abc' } }, 'refused'],
  ['a text', 'offline', 'offline'],
  ['a refused request', { errorType: 'NetworkServiceError', status: 500, data: { token: 'abc' } }, '500'],
  ['a request without an answer', { errorType: 'NetworkServiceError', status: 0 }, 'NetworkServiceError'],
])('%s is reported by what it tells, without its fields', async (_, thrown, message) => {
  const captureException = jest.spyOn(errorTracking, 'captureException');
  await ErrorMonitoringApi.getInstance().recordError(thrown, 'loadTrips');
  expect(captureException).toHaveBeenLastCalledWith(new Error(message));
});

test('breadcrumbs of requests lose their query, those of the console go', () => {
  const request = { category: 'xhr', data: { method: 'GET', url: 'https://a.example/b?token=abc#c' } };
  expect(handleBreadcrumb(request)).toEqual({
    category: 'xhr',
    data: { method: 'GET', url: 'https://a.example/b' },
  });
  expect(handleBreadcrumb({ category: 'console', message: 'typed' })).toBeNull();
});

test('a report tells the screens before the error', async () => {
  const monitoring = ErrorMonitoringSentry.getInstance();
  monitoring.initialize();
  let showScreen: () => void = () => undefined;
  monitoring.getNavigationInstrumentation().registerNavigationContainer({
    current: {
      addListener: (_event, listener) => {
        showScreen = listener;
      },
      getCurrentRoute: () => ({ name: 'TripsScreen' }),
    },
  });
  showScreen();
  await monitoring.recordErrorByName('late');
  expect(telemetry.recent().at(-1)).toMatchObject({
    breadcrumbs: [{ category: 'navigation', message: 'TripsScreen' }],
    environment: 'production',
  });
});

test('failures are mirrored in the developer log, without secrets', async () => {
  bindDeveloperLog();
  const error = new Error('refused');
  const request = { headers: { Authorization: 'bearer abc' } };
  await ErrorMonitoringApi.getInstance().recordError(error, 'changePassword', {
    0: JSON.stringify({ oldPassword: 'secret' }),
  });
  await ErrorMonitoringApi.getInstance().recordErrorByName('FailedCheck', { on: true });
  await ErrorMonitoringApi.getInstance().recordError(Object.assign(new Error('401'), { request }), 'load');

  expect(sendNewLoggingEvent.mock.calls).toEqual([
    [
      'Error',
      'Error',
      'Error',
      { error, fingerPrint: 'changePassword', attributes: { 0: '{"oldPassword":"***"}' } },
    ],
    ['FailedCheck', 'Error', 'Error', { attributes: { on: 'true' } }],
    ['Error', 'Error', 'Error', expect.objectContaining({ fingerPrint: 'load' })],
  ]);
  expect(JSON.stringify(sendNewLoggingEvent.mock.calls)).not.toContain('bearer abc');
});

test('the release names the app, its version and its build', () => {
  const monitoring = new ErrorMonitoringSentry({
    getBundleId: () => 'com.vantoro.app',
    getAppVersion: () => '5.12.0',
    getAppBuildNumber: () => '5120',
  });
  expect(monitoring.getReleaseOptions()).toEqual({ release: 'com.vantoro.app@5.12.0+5120', dist: '5120' });
});
