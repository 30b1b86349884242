import { useCallback, useState } from 'react';
import { RunCounter } from '../../../core/runCounter';
import {
  TOAST_DEFAULT_DURATION,
  type Toast,
  ToastNotificationType,
} from '../../../core/services/events/toast';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { copyText } from '../../utilities/copyText';
import { useToastNotification } from './useToastNotification';

const SUCCESS_KEY = 'mobile_app.general.clipboard.copy.success';
const ERROR_KEY = 'mobile_app.general.clipboard.copy.error';

/** Copies a text and confirms with a toast that it reached the clipboard. */
export function useCopyToast(
  initialToast: Toast | null = null,
  duration = TOAST_DEFAULT_DURATION,
): [Toast | null, (text?: string) => void, () => void] {
  const [toast, show, hide] = useToastNotification(initialToast, duration);
  const [texts] = useState(() => localizedTranslationRepository.getLocalized([SUCCESS_KEY, ERROR_KEY]));
  const [copies] = useState(() => new RunCounter());

  const copy = useCallback(
    async (text = '') => {
      const isLatest = copies.begin();
      const isCopied = await copyText(text);
      if (isLatest()) {
        show(
          isCopied
            ? { type: ToastNotificationType.success, message: texts[SUCCESS_KEY] }
            : { type: ToastNotificationType.error, message: texts[ERROR_KEY] },
        );
      }
    },
    [copies, show, texts],
  );

  return [toast, copy, hide];
}
