import { getLocalizedValueFor } from '../../../localization/localize';
import { publisherSubscriberService } from './publisherSubscriberService';
import { TOAST_EVENT_HIDE, TOAST_EVENT_SHOW, type Toast, ToastNotificationType } from './toast';

/** Shows a toast over whatever screen is open. A second one within seconds counts as much as the first. */
export function showToast(toast: Toast): void {
  publisherSubscriberService.publish(TOAST_EVENT_SHOW, toast, false);
}

export const hideToast = (): void => publisherSubscriberService.publish(TOAST_EVENT_HIDE, undefined, false);

/** "Something went wrong. Please try again.", unless there is more to say. */
export function showErrorToast(message = getLocalizedValueFor('mobile_app.hdp.error.toast')): void {
  showToast({ type: ToastNotificationType.error, message });
}
