import { useEffect, useRef, useState } from 'react';
import { IS_ONE_AT_A_TIME, listenToTouches } from '../../../platform/modalQueue';

/**
 * Opens a modal anew that isn't there. Nobody hears when a web page shows a question or a picker of the system, and iOS
 * drops without a word what comes meanwhile. A touch that reaches the app beside the modal gives that away.
 */
export function useReopening(isOpen: boolean) {
  const [opening, setOpening] = useState(0);
  const isTouched = useRef(false);
  useEffect(() => {
    if (!isOpen || !IS_ONE_AT_A_TIME) {
      return undefined;
    }
    return listenToTouches(() => {
      if (!isTouched.current) {
        setOpening(opening + 1);
      }
      isTouched.current = false;
    });
  }, [isOpen, opening]);
  const onTouchStart = () => {
    isTouched.current = true;
  };
  return { opening, onTouchStart };
}
