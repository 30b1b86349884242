import { type ReactElement, useCallback } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ToastNotificationType } from '../../../core/services/events/toast';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { ToastNotification } from '../../../ui/components/toast/ToastNotification';
import { useToastNotification } from '../../../ui/components/toast/useToastNotification';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

export type ShowScreenToast = (messageKey: TranslationKey, type: ToastNotificationType) => void;

/** The toast of an account screen, which draws it last, and how to show it. */
export function useScreenToast(): [ReactElement, ShowScreenToast] {
  const [toast, show, hide] = useToastNotification();
  const { bottom } = useSafeAreaInsets();
  const showToast = useCallback<ShowScreenToast>(
    (messageKey, type) => show({ message: getLocalizedValueFor(messageKey), type }),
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
