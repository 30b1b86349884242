import { type ReactElement, useCallback, useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showToast as showAppToast } from '../../../core/services/events/showToast';
import { ToastNotificationType } from '../../../core/services/events/toast';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { ToastNotification } from '../../../ui/components/toast/ToastNotification';
import { useToastNotification } from '../../../ui/components/toast/useToastNotification';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

export type ShowScreenToast = (messageKey: TranslationKey, type: ToastNotificationType) => void;

/**
 * The toast of an account screen, which draws it last, and how to show it. Whoever has left the screen meanwhile reads
 * on the next one how the task has ended.
 */
export function useScreenToast(): [ReactElement, ShowScreenToast] {
  const [toast, show, hide] = useToastNotification();
  const { bottom } = useSafeAreaInsets();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const showToast = useCallback<ShowScreenToast>(
    (messageKey, type) => {
      const next = { message: getLocalizedValueFor(messageKey), type };
      if (isOpen.current) {
        show(next);
      } else if (type !== ToastNotificationType.loading) {
        showAppToast(next);
      }
    },
    [show],
  );
  const element = (
    <ToastNotification
      {...toast}
      bottom={bottom + LayoutDimensions.spacing2x}
      visible={toast !== null}
      onPress={hide}
    />
  );
  return [element, showToast];
}
