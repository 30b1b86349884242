import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { IS_ONE_AT_A_TIME, type ModalQueue, modalQueue, type Turn } from '../../../platform/modalQueue';

/** A sheet that opens from inside another one lies over it and needn't wait for it. */
export const ModalQueueContext = createContext<ModalQueue>(modalQueue);

/**
 * Whether a modal that wants to be on the screen may be there by now. One that slides out by itself is wanted until it
 * is gone, and tells when it begins; for others the system does that.
 */
export function useTurn(isWanted: boolean, { isClosing = false, isMovedBySystem = false } = {}): boolean {
  const queue = useContext(ModalQueueContext);
  const [hasTurn, setHasTurn] = useState(!IS_ONE_AT_A_TIME);
  const turn = useRef<Turn>(null);
  useEffect(() => {
    if (!isWanted || !IS_ONE_AT_A_TIME) {
      return undefined;
    }
    const own = queue.enter(() => setHasTurn(true));
    turn.current = own;
    return () => {
      setHasTurn(false);
      if (isMovedBySystem) {
        queue.leaveSlowly(own);
      } else {
        queue.leave(own);
      }
    };
  }, [isWanted, isMovedBySystem, queue]);
  useEffect(() => {
    if (turn.current) {
      turn.current.isClosing = isClosing;
    }
  }, [isClosing]);
  return isWanted && hasTurn;
}
