import { useCallback, useEffect, useRef, useState } from 'react';
import {
  TOAST_DEFAULT_DURATION,
  type Toast,
  ToastNotificationType,
} from '../../../core/services/events/toast';

/**
 * Holds the toast of one component: the current one, how to show one for its full time, and how to hide it. One that
 * says that something is going on stays until the next.
 */
export function useToastNotification(
  initialToast: Toast | null = null,
  duration = TOAST_DEFAULT_DURATION,
): [Toast | null, (toast: Toast) => void, () => void] {
  const [toast, setToast] = useState(initialToast);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hide = useCallback(() => {
    clearTimeout(timer.current);
    setToast(null);
  }, []);

  const show = useCallback(
    (next: Toast) => {
      clearTimeout(timer.current);
      setToast(next);
      if (next.type !== ToastNotificationType.loading) {
        timer.current = setTimeout(() => setToast(null), duration);
      }
    },
    [duration],
  );

  useEffect(() => () => clearTimeout(timer.current), []);

  return [toast, show, hide];
}
