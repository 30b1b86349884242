import { useRef } from 'react';
import { showErrorToast } from '../../core/services/events/showToast';

/**
 * Takes one choice: a press while it is being stored, or while the screen closes after it, does nothing. When it could
 * not be stored, which its answer false says, the traveller is asked to try again.
 */
export function useConsentSaving() {
  const isTaken = useRef(false);
  return async (save: () => Promise<boolean | undefined>): Promise<void> => {
    if (isTaken.current) {
      return;
    }
    isTaken.current = true;
    const answer = await save();
    isTaken.current = answer === true;
    if (answer === false) {
      showErrorToast();
    }
  };
}
