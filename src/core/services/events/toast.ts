import type { ReactElement } from 'react';

export const TOAST_DEFAULT_DURATION = 5000;
export const TOAST_EVENT_SHOW = 'toast_show';
export const TOAST_EVENT_HIDE = 'toast_hide';

export enum ToastNotificationType {
  success = 'success',
  error = 'error',
  loading = 'loading',
  info = 'info',
  custom = 'custom',
}

/** What "toast_show" publishes. The text is translated and filled in already. */
export type Toast = {
  type?: ToastNotificationType;
  message?: string;
  /** Distance from the bottom edge, in points. */
  bottom?: number;
  /** The link shows only when both are given. */
  linkText?: string;
  onLinkPress?: () => void;
  customLeftIcon?: ReactElement;
};
