import { useRef, useState } from 'react';
import { localNetworkUtility } from '../../../core/services/device/localNetworkUtility';
import { ToastNotificationType } from '../../../core/services/events/toast';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { useToastNotification } from '../../../ui/components/toast/useToastNotification';

/**
 * The one toast of a step, and the lock that lets Continue do one thing at a time.
 *
 * if (!submission.begin()) return;
 * const isSent = await send();
 * submission.end();
 */
export function useStepSubmission() {
  const [toastNotification, showToast, hideToast] = useToastNotification();
  const [continueCtaTapped, setContinueCtaTapped] = useState(false);
  /** Two taps can come before the screen is drawn again. */
  const isLocked = useRef(false);

  const setLocked = (isUnderWay: boolean) => {
    isLocked.current = isUnderWay;
    setContinueCtaTapped(isUnderWay);
  };
  return {
    toastNotification,
    hideToast,
    continueCtaTapped,
    /** False while something is on its way already. */
    begin(): boolean {
      if (isLocked.current) {
        return false;
      }
      hideToast();
      setLocked(true);
      return true;
    },
    end: () => setLocked(false),
    handleErrorWithToast(message: TranslationKey): void {
      showToast({ type: ToastNotificationType.error, message: getLocalizedValueFor(message) });
      setLocked(false);
    },
  };
}

/** Why a step came to nothing, when no field is to blame. */
export const getFailureText = (): TranslationKey =>
  localNetworkUtility.hasNetworkConnection()
    ? 'app.account.toast.error'
    : 'flights_app.alert.no_internet_connection';
