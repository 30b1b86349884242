import '../../../core/config/registration';
import '../../../core/services/betaFeatures/registration';
import '../../../core/services/registration';
import '../../account/registration';
import '../registration';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { aConsentChoice } from '../../../core/services/consent/consentBuilders';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import { consentStore } from '../../../core/stores/consentStore';
import { CVEmarsysModule, customerMessaging } from '../../../platform/customerMessaging';
import { telemetry } from '../../../platform/telemetry';
import { getCrmDeviceId } from './getCrmDeviceId';
import { getCrmInstance } from './getCrmInstance';
import { _handleCrmDeeplinkEvent } from './handleCrmDeeplinkEvent';
import { notificationsTrackingHelper } from './notificationsTrackingHelper';
import { _registerEventHandler } from './registerEventHandler';
import { _syncCrmEnvironment } from './syncCrmEnvironment';
import { trackCrmPurchaseEvent } from './trackCrmPurchaseEvent';

/**
 * Takes the place of the brand's configuration, so that the expected code tells which of the two
 * getters was asked.
 */
const brandAttributes = { getEmarsysSandboxAppId: () => 'sandbox', getEmarsysProdAppId: () => 'production' };
const crmEvents = () => telemetry.recent().filter(({ type }) => type === 'crm_event');

// The code outlasts a test in the shared module; it is put back so that one test's application
// doesn't leak into the next.
afterEach(() => CVEmarsysModule.setApplicationCode(''));

test('without an application code the service counts as absent, and so when it fails', async () => {
  await expect(getCrmInstance()).resolves.toBeUndefined();
  await expect(getCrmDeviceId()).resolves.toBeUndefined();
  // Replaces a single method on a copy of the service, so the shared object stays intact.
  // getCrmInstance catches the rejection and answers undefined.
  const getApplicationCode = () => Promise.reject(new Error('no service'));
  await expect(getCrmInstance({ ...customerMessaging, getApplicationCode })).resolves.toBeUndefined();
  await CVEmarsysModule.setApplicationCode('EMS');
  await expect(getCrmDeviceId()).resolves.toMatch(/./);
});

test.each([
  [true, 'sandbox'],
  [false, 'production'],
])('with test messages %s the service works for the %s application', async (isOn, code) => {
  // The default updater is used here, so the code passes through the real module and is read back
  // from the service.
  await _syncCrmEnvironment(() => isOn, brandAttributes);
  await expect(customerMessaging.getApplicationCode()).resolves.toBe(code);
});

test('setting the application is tried four times, with longer and longer waits', async () => {
  jest.useFakeTimers();
  const setApplicationCode = jest.fn(() => Promise.reject(new Error('busy')));
  // The expectation is attached before the clock moves, since a rejection that nobody listens to
  // yet could fail the run.
  const outcome = expect(
    _syncCrmEnvironment(() => false, brandAttributes, setApplicationCode),
  ).rejects.toThrow();
  const triesAfter = [];
  // The first try comes at once. After 999 ms there is still one, 1 ms later the 1000 ms wait ends
  // and the second runs, then 2000 ms and 4000 ms bring the third and fourth.
  for (const milliseconds of [999, 1, 2000, 4000]) {
    await jest.advanceTimersByTimeAsync(milliseconds);
    triesAfter.push(setApplicationCode.mock.calls.length);
  }
  await outcome;
  expect(triesAfter).toEqual([1, 2, 3, 4]);
  jest.useRealTimers();
});

test.each([
  [[ConsentType.Personalization], true, 1],
  [[ConsentType.Personalization], false, 0],
  [[ConsentType.Measurement], true, 0],
])('a purchase with %j accepted and the feature %s sends %d events', async (accepted, isOn, count) => {
  diContainer.register(ServiceKeys.IsFeatureFlagEnabled, () => () => isOn);
  consentStore.setState({ consentDetails: aConsentChoice(accepted) });
  await CVEmarsysModule.setApplicationCode('EMS');
  const before = crmEvents().length;
  await trackCrmPurchaseEvent();
  // The purchase function doesn't wait for the sending, so pending promise steps get a turn before
  // the events are counted.
  await new Promise(setImmediate);
  expect(crmEvents().slice(before)).toHaveLength(count);
  if (count) {
    expect(crmEvents().at(-1)).toMatchObject({ name: 'purchase', attributes: { product: '' } });
  }
});

describe('an event of the service', () => {
  const handle = jest.spyOn(customerMessaging, 'setEventHandler');
  const handler = jest.fn(async () => undefined);

  test.each([
    ['EMS', 'DeepLink', 1],
    ['EMS', 'deeplink', 0],
    ['', 'DeepLink', 0],
  ])('for the application "%s", named %s, is handled %d times', async (code, eventName, times) => {
    // Clears the recorded calls but keeps the implementations, so calls[0] below belongs to this
    // case.
    jest.clearAllMocks();
    await CVEmarsysModule.setApplicationCode(code);
    await _registerEventHandler(undefined, { deeplink: handler });
    // Without a usable service no handler was set and calls[0] is undefined, hence the optional
    // call. The names are compared exactly: the app's own 'deeplink' isn't the service's
    // 'DeepLink'.
    handle.mock.calls[0]?.[0](eventName, { url: 'x' });
    expect(handler).toHaveBeenCalledTimes(times);
  });

  test.each([
    ['https://www.vantoro.example/?c=2025', 2025],
    ['https://www.vantoro.example/flights', 'unknown'],
  ])('opens %s as a visit of the campaign %s', async (url, campaign) => {
    const steps: unknown[] = [];
    await _handleCrmDeeplinkEvent('deeplink', { url }, async (link) => void steps.push(link), {
      trackNotificationOpened: async (id) => void steps.push(id),
    });
    expect(steps).toEqual([campaign, url]);
  });

  test('without a link opens nothing', async () => {
    await expect(_handleCrmDeeplinkEvent('deeplink', {}, handler)).rejects.toThrow('without a link');
  });
});

test('an opened push message is known by the visit that it led to', async () => {
  consentStore.setState({ consentDetails: aConsentChoice([ConsentType.Measurement, ConsentType.NonEU]) });
  await notificationsTrackingHelper.trackNotificationOpened(42);
  expect(telemetry.recent().at(-1)).toMatchObject({
    name: 'push_notification_open',
    parameters: { campaign_id: '42' },
    userProperties: { push_notification_campaign_id: '42' },
  });
});
