import { Platform } from 'react-native';

/** iOS shows one modal at a time: another one that comes meanwhile is lost for good. */
export const IS_ONE_AT_A_TIME = Platform.OS === 'ios';
/** Until a closed modal has left the system's care, too. */
const REMOVAL_TIME = 100;
/** The system's own animation, and a little more. */
const SLIDE_OUT_TIME = 600;

export type Turn = { readonly open: () => void; isClosing: boolean };

/** In which whatever the system was asked for has covered the app, or has left it. */
const LONGEST_MOVE = 2000;

/** What the system itself shows at the moment, over whatever is open: how each ends, and since when it moves. */
const pages = new Map<() => void, number>();

/** Opens one modal after the other, in the order in which they came. */
export class ModalQueue {
  /** The first one is in front. */
  private readonly turns: Turn[] = [];
  private freeFrom = 0;

  enter(open: () => void, place = this.turns.length): Turn {
    const turn = { open, isClosing: false };
    this.turns.splice(place, 0, turn);
    if (place === 0) {
      open();
    }
    return turn;
  }

  /** Gives the turn back, or gives up the wait for it. */
  leave(turn: Turn): void {
    const wasInFront = this.turns[0] === turn;
    this.turns.splice(this.turns.indexOf(turn), 1);
    if (wasInFront) {
      this.freeFrom = Date.now() + REMOVAL_TIME;
      setTimeout(() => this.turns[0]?.open(), REMOVAL_TIME);
    }
  }

  /** For what the system itself moves out. */
  leaveSlowly(turn: Turn): void {
    if (this.turns[0] !== turn) {
      this.leave(turn);
      return;
    }
    turn.isClosing = true;
    setTimeout(() => this.leave(turn), SLIDE_OUT_TIME);
  }

  /**
   * Something of this queue is still there, or a page of the system. A modal below has to stay until it is gone: iOS
   * would close the upper one in its place, and leave the lower one there, where it is unseen and takes every tap.
   */
  isBusy(): boolean {
    return IS_ONE_AT_A_TIME && (this.turns.length > 0 || pages.size > 0 || Date.now() < this.freeFrom);
  }

  /**
   * For what the system shows until the answer comes. It lies over an open sheet and doesn't wait for it, but one that
   * is closing would take it along.
   */
  async during<T>(show: () => Promise<T>): Promise<T> {
    if (!IS_ONE_AT_A_TIME) {
      return show();
    }
    // The sheet whose button has led here may be about to close.
    await new Promise((resolve) => setTimeout(resolve));
    let open = () => {};
    const hasTurn = new Promise<void>((resolve) => {
      open = resolve;
    });
    const turn = this.enter(open, this.turns[0]?.isClosing ? 1 : 0);
    await hasTurn;
    const end = () => {
      if (pages.delete(end)) {
        this.leave(turn);
      }
    };
    pages.set(end, Date.now());
    try {
      return await show();
    } finally {
      turn.isClosing = true;
      if (pages.has(end)) {
        pages.set(end, Date.now());
        setTimeout(end, SLIDE_OUT_TIME);
      }
    }
  }
}

/**
 * Whoever touches the app sees no page of the system any more. iOS doesn't always say that one has gone: when a text was
 * shared with the printer and that was cancelled, it is silent.
 */
function endForgottenPages(): void {
  for (const [end, since] of pages) {
    if (Date.now() - since > LONGEST_MOVE) {
      end();
    }
  }
}

const touchListeners = new Set([endForgottenPages]);

/** For every touch of the app, that of a sheet included. */
export function tellTouch(): void {
  for (const listener of touchListeners) {
    listener();
  }
}

/** Tells of touches until the returned function is called. They count once what opens now must be there. */
export function listenToTouches(onTouch: () => void): () => void {
  const since = Date.now();
  const listener = () => {
    if (Date.now() - since > LONGEST_MOVE) {
      onTouch();
    }
  };
  touchListeners.add(listener);
  return () => void touchListeners.delete(listener);
}

/** Of what lies over the screens. */
export const modalQueue = new ModalQueue();
