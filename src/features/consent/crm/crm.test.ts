import '../../../core/config/registration';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import '../../../core/services/betaFeatures/registration';
import '../../../core/services/registration';
import { consentStore } from '../../../core/stores/consentStore';
import { CVEmarsysModule, customerMessaging } from '../../../platform/customerMessaging';
import { telemetry } from '../../../platform/telemetry';
import '../../account/registration';
import { aConsentChoice } from '../consentBuilders';
import { ConsentType } from '../consentVocabulary';
import '../registration';
import { getCrmDeviceId } from './getCrmDeviceId';
import { getCrmInstance } from './getCrmInstance';
import { notificationsTrackingHelper } from './notificationsTrackingHelper';
import { _syncCrmEnvironment } from './syncCrmEnvironment';
import { trackCrmPurchaseEvent } from './trackCrmPurchaseEvent';

const brandAttributes = { getEmarsysSandboxAppId: () => 'sandbox', getEmarsysProdAppId: () => 'production' };
const crmEvents = () => telemetry.recent().filter(({ type }) => type === 'crm_event');

afterEach(() => CVEmarsysModule.setApplicationCode(''));

test('without an application code the service counts as absent, and so when it fails', async () => {
  await expect(getCrmInstance()).resolves.toBeUndefined();
  await expect(getCrmDeviceId()).resolves.toBeUndefined();
  const getApplicationCode = () => Promise.reject(new Error('no service'));
  await expect(getCrmInstance({ ...customerMessaging, getApplicationCode })).resolves.toBeUndefined();
  await CVEmarsysModule.setApplicationCode('EMS');
  await expect(getCrmDeviceId()).resolves.toMatch(/./);
});

test.each([
  [true, 'sandbox'],
  [false, 'production'],
])('with test messages %s the service works for the %s application', async (isOn, code) => {
  await _syncCrmEnvironment(() => isOn, brandAttributes);
  await expect(customerMessaging.getApplicationCode()).resolves.toBe(code);
});

test('setting the application is tried four times, with longer and longer waits', async () => {
  jest.useFakeTimers();
  const setApplicationCode = jest.fn(() => Promise.reject(new Error('busy')));
  const outcome = expect(
    _syncCrmEnvironment(() => false, brandAttributes, { setApplicationCode }),
  ).rejects.toThrow();
  const triesAfter = [];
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
  await new Promise(setImmediate);
  expect(crmEvents().slice(before)).toHaveLength(count);
  if (count) {
    expect(crmEvents().at(-1)).toMatchObject({ name: 'purchase', attributes: { product: '' } });
  }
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
