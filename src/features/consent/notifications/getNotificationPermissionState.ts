import { atomicAction } from '../../../core/di/atomicAction';
import { notificationPermissionStateService } from './notificationPermissionStateService';
import type { PermissionState } from './permissionState';

export type GetNotificationPermissionState = () => Promise<PermissionState | undefined>;

export const _getNotificationPermissionState = async function getNotificationPermissionState(
  service: () => Promise<PermissionState> = notificationPermissionStateService,
): Promise<PermissionState> {
  return service();
};

export const getNotificationPermissionState: GetNotificationPermissionState = atomicAction(
  _getNotificationPermissionState,
);
