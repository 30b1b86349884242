import { lazyOverlay } from '../../navigation/lazyScreen';

/** Toasts are drawn with the markdown library, which the start can do without. */
export const LaterToastNotification = lazyOverlay(async () => ({
  default: (await import('../../ui/components/toast/ToastNotification')).ToastNotification,
}));
