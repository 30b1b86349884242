import { Platform } from 'react-native';
import type { TrackingPermissionResult } from '../../../platform/trackingPermission';
import { PermissionAuthorizationStatus } from './permissionAuthorizationStatus';
import { PermissionHandler } from './permissionHandler';

const recordErrorByName = jest.fn();
const log = jest.fn();

function handlerFor(answer: () => Promise<TrackingPermissionResult>) {
  return new PermissionHandler({ recordErrorByName }, { log }, { check: answer, request: answer });
}

beforeEach(() => jest.resetAllMocks());

test.each<[TrackingPermissionResult, keyof typeof PermissionAuthorizationStatus, string]>([
  ['unavailable', 'unavailable', 'ios_tracking_denied'],
  ['denied', 'notDetermined', 'ios_tracking_denied'],
  ['limited', 'limited', 'ios_tracking_denied'],
  ['granted', 'granted', 'ios_tracking_allowed'],
  ['blocked', 'denied', 'ios_tracking_denied'],
])('%s means %s; asking logs the answer, checking doesn’t', async (result, status, event) => {
  const handler = handlerFor(async () => result);
  expect(await handler.getAuthorizationStatus()).toBe(PermissionAuthorizationStatus[status]);
  expect(log).not.toHaveBeenCalled();
  expect(await handler.requestAuthorization()).toBe(PermissionAuthorizationStatus[status]);
  expect(log.mock.calls).toEqual([[event]]);
});

test('a failure is recorded and gives no status', async () => {
  const handler = handlerFor(() => Promise.reject(new Error('no answer')));
  expect([await handler.getAuthorizationStatus(), await handler.requestAuthorization()]).toEqual([
    undefined,
    undefined,
  ]);
  const description = { errorDescription: 'Error: no answer' };
  expect(recordErrorByName.mock.calls).toEqual([
    ['FailedPermissionCheckForAppTrackingTransparencyAuthorization', description],
    ['FailedPermissionRequestForAppTrackingTransparencyAuthorization', description],
  ]);
  expect(log).not.toHaveBeenCalled();
});

test('Android grants without asking', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const handler = handlerFor(() => Promise.reject(new Error('asked')));
  expect(await handler.getAuthorizationStatus()).toBe(PermissionAuthorizationStatus.granted);
  expect(await handler.requestAuthorization()).toBe(PermissionAuthorizationStatus.granted);
  expect(log).not.toHaveBeenCalled();
});
