import { atomicAction } from '../../../core/di/atomicAction';
import { requestNotificationsPermissionService } from './requestNotificationsPermissionService';

type UpdateNotificationsPermission = () => Promise<void>;

export const _updateNotificationsPermission = async function updateNotificationsPermission(
  service: () => Promise<void> = requestNotificationsPermissionService,
): Promise<void> {
  await service();
};

export const updateNotificationsPermission: UpdateNotificationsPermission = atomicAction(
  _updateNotificationsPermission,
);
