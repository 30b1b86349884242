import { RunCounter } from '../../core/runCounter';
import { hideToast, showToast } from '../../core/services/events/showToast';
import { ToastNotificationType } from '../../core/services/events/toast';

const NOTICEABLE_WAIT_MS = 300;

const runs = new RunCounter();
let hideLatest = () => {};

/** Where a link leads may have to be looked up first. What comes after the traveller has moved on has no effect. */
export const linkLookups = {
  /** Tells from then on whether the traveller still waits for the link. */
  join: () => runs.join(),

  /** For whoever goes on without waiting: by another link, a search of their own or a checkout. */
  leaveBehind(): void {
    runs.begin();
    hideLatest();
  },

  /** A look-up that takes a moment must not look like a link that does nothing. */
  showWaiting(message: string): () => void {
    let isShown = false;
    const timer = setTimeout(() => {
      isShown = true;
      showToast({ type: ToastNotificationType.loading, message });
    }, NOTICEABLE_WAIT_MS);
    const hide = () => {
      clearTimeout(timer);
      // Another toast stays.
      if (isShown) {
        isShown = false;
        hideToast();
      }
    };
    hideLatest = hide;
    return hide;
  },
};
