import { createContext, useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';

/** iOS shows one modal at a time: another one that comes meanwhile is lost for good. */
const IS_ONE_AT_A_TIME = Platform.OS === 'ios';
/** Until a closed modal has left the system's care, too. */
const REMOVAL_TIME = 100;

/** Opens one sheet after the other, in the order in which they came. */
export class SheetQueue {
  private readonly openers: (() => void)[] = [];

  /** Returns a function that gives the turn back, or gives up the wait for it. */
  enter(open: () => void): () => void {
    this.openers.push(open);
    if (this.openers[0] === open) {
      open();
    }
    return () => {
      const wasOpen = this.openers[0] === open;
      this.openers.splice(this.openers.indexOf(open), 1);
      if (wasOpen) {
        setTimeout(() => this.openers[0]?.(), REMOVAL_TIME);
      }
    };
  }
}

/** A sheet that opens from inside another one lies over it and needn't wait for it. */
export const SheetQueueContext = createContext(new SheetQueue());

/** Whether a sheet that wants to be on the screen may be there by now. */
export function useTurn(isWanted: boolean): boolean {
  const queue = useContext(SheetQueueContext);
  const [hasTurn, setHasTurn] = useState(!IS_ONE_AT_A_TIME);
  useEffect(() => {
    if (!isWanted || !IS_ONE_AT_A_TIME) {
      return undefined;
    }
    const leave = queue.enter(() => setHasTurn(true));
    return () => {
      setHasTurn(false);
      leave();
    };
  }, [isWanted, queue]);
  return isWanted && hasTurn;
}
