import { Linking } from 'react-native';
import { type PermissionStatus, sandboxPhone } from './sandboxPhone';

export type NotificationPermissionStatus = PermissionStatus;
type NotificationOption = 'alert' | 'badge' | 'sound';

/** Whether the app may show push messages. Without a push service there is nothing to allow. */
export const notificationPermission = {
  check: (): Promise<NotificationPermissionStatus> => sandboxPhone.checkPermission('notifications'),

  /** Shows the system's question. */
  request: (_options: readonly NotificationOption[]): Promise<NotificationPermissionStatus> =>
    sandboxPhone.askPermission('notifications'),

  /** The app's page in the system settings. Browsers have none that a page could open. */
  async openSettings(): Promise<void> {
    if (sandboxPhone.isPresent()) {
      await Linking.openURL(sandboxPhone.getSettingsAddress());
    } else {
      await Linking.openSettings?.();
    }
  },
};
