import { notificationPermission } from '../../../platform/notificationPermission';

/** Asks the traveller, or leads to the system settings when the question was answered before. */
export async function requestNotificationsPermissionService(
  check: typeof notificationPermission.check = notificationPermission.check,
  request: typeof notificationPermission.request = notificationPermission.request,
  openSettings: typeof notificationPermission.openSettings = notificationPermission.openSettings,
): Promise<void> {
  const status = await check();
  if (status === 'denied') {
    await request(['alert', 'badge', 'sound']);
  } else if (status !== 'granted') {
    await openSettings();
  }
}
