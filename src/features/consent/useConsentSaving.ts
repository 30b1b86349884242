import { useRef } from 'react';
import { publisherSubscriberService } from '../../core/services/events/publisherSubscriberService';
import { getLocalizedValueFor } from '../../localization/localize';
import { TOAST_EVENT_SHOW, ToastNotificationType } from '../../ui/components/toast/toast';

/**
 * Takes one choice: a press while it is being stored, or while the screen closes after it, does nothing. When it could
 * not be stored, which its answer false says, the traveller is asked to try again.
 */
export function useConsentSaving() {
  const isTaken = useRef(false);
  return async (save: () => Promise<boolean | undefined>): Promise<void> => {
    if (isTaken.current) {
      return;
    }
    isTaken.current = true;
    const answer = await save();
    isTaken.current = answer === true;
    if (answer === false) {
      publisherSubscriberService.publish(TOAST_EVENT_SHOW, {
        type: ToastNotificationType.error,
        message: getLocalizedValueFor('mobile_app.hdp.error.toast'),
      });
    }
  };
}
