import type { ReactElement } from 'react';
import { ToastNotification } from '../../../ui/components/toast/ToastNotification';
import { useCopyToast } from '../../../ui/components/toast/useCopyToast';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Gives what copies a text, and the toast that confirms it over the screen until it is tapped. */
export function useCopyToastOverlay(): [copy: (text?: string) => void, toast: ReactElement] {
  const [toast, copy, hide] = useCopyToast();
  return [
    copy,
    <ToastNotification
      key="copyToast"
      {...toast}
      bottom={LayoutDimensions.spacing6x}
      visible={toast !== null}
      onPress={hide}
    />,
  ];
}
