import { atomicAction } from '../../../core/di/atomicAction';
import {
  type NotificationPermissionStatus,
  notificationPermission,
} from '../../../platform/notificationPermission';
import { PermissionState } from './permissionState';

export type GetNotificationPermissionState = () => Promise<PermissionState | undefined>;

const states: Readonly<Partial<Record<string, PermissionState>>> = {
  granted: PermissionState.Granted,
  limited: PermissionState.Granted,
  blocked: PermissionState.Denied,
  unavailable: PermissionState.Denied,
  denied: PermissionState.NotSet,
} satisfies Record<NotificationPermissionStatus, PermissionState>;

export const _getNotificationPermissionState = async function getNotificationPermissionState(
  permission: Pick<typeof notificationPermission, 'check'> = notificationPermission,
): Promise<PermissionState> {
  return states[await permission.check()] ?? PermissionState.NotSet;
};

export const getNotificationPermissionState: GetNotificationPermissionState = atomicAction(
  _getNotificationPermissionState,
);
