import {
  type NotificationPermissionStatus,
  notificationPermission,
} from '../../../platform/notificationPermission';
import { PermissionState } from './permissionState';

const states: Readonly<Partial<Record<string, PermissionState>>> = {
  granted: PermissionState.Granted,
  limited: PermissionState.Granted,
  blocked: PermissionState.Denied,
  unavailable: PermissionState.Denied,
  denied: PermissionState.NotSet,
} satisfies Record<NotificationPermissionStatus, PermissionState>;

export async function notificationPermissionStateService(
  check: typeof notificationPermission.check = notificationPermission.check,
): Promise<PermissionState> {
  return states[await check()] ?? PermissionState.NotSet;
}
