import '../../../core/config/registration';
import '../../../core/services/betaFeatures/registration';
import '../../../core/services/registration';
import '../registration';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { clock } from '../../../platform/clock';
import { notificationPermission } from '../../../platform/notificationPermission';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { getNotificationPermissionState } from './getNotificationPermissionState';
import {
  _shouldShowNotificationModalFor,
  consumeNotificationModalFor,
  shouldShowNotificationModalFor,
} from './notificationModal';
import { initialState, notificationStore } from './notificationStore';
import { PermissionState } from './permissionState';
import { updateNotificationsPermission } from './updateNotificationsPermission';

const DAY = 86_400;
const today = 20_000 * DAY;
const check = jest.spyOn(notificationPermission, 'check');
const request = jest.spyOn(notificationPermission, 'request');
const openSettings = jest.spyOn(notificationPermission, 'openSettings').mockResolvedValue();
const switchFeature = (isOn: boolean) =>
  remoteConfiguration.setDefaults({ ...FirebaseDefaultRemoteConfig, push_notifications_enabled: isOn });

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(clock, 'now').mockReturnValue(today * 1000);
  check.mockResolvedValue('denied');
  notificationStore.setState(initialState);
  await switchFeature(true);
});

test.each([
  ['granted', 'Granted', 'nothing'],
  ['limited', 'Granted', 'settings'],
  ['blocked', 'Denied', 'settings'],
  ['unavailable', 'Denied', 'settings'],
  ['denied', 'NotSet', 'question'],
] as const)('%s counts as %s, and turning messages on shows the %s', async (status, state, shown) => {
  check.mockResolvedValue(status);
  await expect(getNotificationPermissionState()).resolves.toBe(PermissionState[state]);
  await updateNotificationsPermission();
  expect(request.mock.calls).toEqual(shown === 'question' ? [[['alert', 'badge', 'sound']]] : []);
  expect(openSettings).toHaveBeenCalledTimes(shown === 'settings' ? 1 : 0);
});

test.each([
  ['never', undefined, true],
  ['60 days ago', today - 60 * DAY, false],
  ['61 days ago', today - 61 * DAY, true],
])('an invitation that was last shown %s: %s', async (_when, lastShown, expected) => {
  notificationStore.setState({ entryPoints: { Deals: lastShown, Onboarding: today } });
  await expect(shouldShowNotificationModalFor('Deals')).resolves.toBe(expected);
});

test('an earlier run’s invitation counts although its entry is still being read', async () => {
  let state = initialState;
  const restored = new Promise(setImmediate).then(() => {
    state = { ...initialState, entryPoints: { Deals: today } };
  });
  const isDue = _shouldShowNotificationModalFor(
    { getState: () => state, restored },
    { getConfigurationAsNumber: () => 60 },
    () => false,
    () => true,
    'Deals',
  );
  await expect(isDue).resolves.toBe(false);
});

test('no invitation while the feature is off, nor where messages are allowed or never come', async () => {
  for (const status of ['granted', 'unavailable'] as const) {
    check.mockResolvedValue(status);
    await expect(shouldShowNotificationModalFor('Deals')).resolves.toBe(false);
  }
  check.mockRejectedValue(new Error('no answer'));
  await expect(shouldShowNotificationModalFor('Deals')).resolves.toBe(true);
  await switchFeature(false);
  await expect(shouldShowNotificationModalFor('Deals')).resolves.toBe(false);
});

test('one invitation in a run, also when two places ask at once', async () => {
  const askAndShow = async (entryPoint: 'Onboarding' | 'Deals') => {
    const isDue = await shouldShowNotificationModalFor(entryPoint);
    if (isDue) {
      consumeNotificationModalFor(entryPoint);
    }
    return isDue;
  };
  await expect(Promise.all([askAndShow('Onboarding'), askAndShow('Deals')])).resolves.toEqual([true, false]);
  expect(notificationStore.getState()).toEqual({
    entryPoints: { Onboarding: today, Deals: undefined },
    alreadySeenInThisSession: true,
  });
});
