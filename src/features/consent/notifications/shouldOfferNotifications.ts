import { atomicAction } from '../../../core/di/atomicAction';
import {
  type NotificationPermissionStatus,
  notificationPermission,
} from '../../../platform/notificationPermission';

/** Without a push service there is nothing to allow, and the system settings don't help either. */
const withoutOffer: readonly NotificationPermissionStatus[] = ['granted', 'limited', 'unavailable'];

export const _shouldOfferNotifications = async function shouldOfferNotifications(
  check: typeof notificationPermission.check = notificationPermission.check,
): Promise<boolean> {
  return !withoutOffer.includes(await check());
};

export const shouldOfferNotifications: () => Promise<boolean> = atomicAction(_shouldOfferNotifications, true);
