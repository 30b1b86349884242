import { useRef } from 'react';
import { publisherSubscriberService } from '../../core/services/events/publisherSubscriberService';
import { getLocalizedValueFor } from '../../localization/localize';
import { TOAST_EVENT_SHOW, ToastNotificationType } from '../../ui/components/toast/toast';

/**
 * Runs one choice at a time: a press during an earlier one does nothing. When a choice could not be stored, which
 * its answer false says, the traveller is asked to try again.
 */
export function useConsentSaving() {
  const isSaving = useRef(false);
  return async (save: () => Promise<boolean | undefined>): Promise<void> => {
    if (isSaving.current) {
      return;
    }
    isSaving.current = true;
    const answer = await save().finally(() => {
      isSaving.current = false;
    });
    if (answer === false) {
      publisherSubscriberService.publish(TOAST_EVENT_SHOW, {
        type: ToastNotificationType.error,
        message: getLocalizedValueFor('mobile_app.hdp.error.toast'),
      });
    }
  };
}
