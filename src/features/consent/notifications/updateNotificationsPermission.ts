import { atomicAction } from '../../../core/di/atomicAction';
import { notificationPermission } from '../../../platform/notificationPermission';

type UpdateNotificationsPermission = () => Promise<void>;

/** Asks the traveller, or leads to the system settings when the question was answered before. */
export const _updateNotificationsPermission = async function updateNotificationsPermission(
  permission: typeof notificationPermission = notificationPermission,
): Promise<void> {
  const status = await permission.check();
  if (status === 'denied') {
    await permission.request(['alert', 'badge', 'sound']);
  } else if (status !== 'granted') {
    await permission.openSettings();
  }
};

export const updateNotificationsPermission: UpdateNotificationsPermission = atomicAction(
  _updateNotificationsPermission,
);
