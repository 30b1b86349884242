import type { ReactElement } from 'react';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ToastNotification } from './ToastNotification';
import { useCopyToast } from './useCopyToast';

/** Gives what copies a text, and the toast that confirms it over the screen until it is tapped. */
export function useCopyToastOverlay(
  bottom: number = LayoutDimensions.spacing6x,
): [copy: (text?: string) => void, toast: ReactElement] {
  const [toast, copy, hide] = useCopyToast();
  return [
    copy,
    <ToastNotification key="copyToast" {...toast} bottom={bottom} visible={toast !== null} onPress={hide} />,
  ];
}
