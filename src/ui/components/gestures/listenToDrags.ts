export type DragPoint = { x: number; y: number };

type DragListener = {
  begin: (point: DragPoint, target: EventTarget | null) => void;
  /** Tells whether something follows this move; the browser then scrolls nothing. */
  move: (point: DragPoint) => boolean;
  /** Tells whether anything was moved. */
  end: (isCancelled?: boolean) => boolean;
};

/** Reports drags with finger and mouse on an element of the page. */
export function listenToDrags(element: HTMLElement, listener: DragListener): () => void {
  const stopTouches = listenToTouchDrags(element, listener);
  const stopMouse = listenToMouseDrags(element, listener);
  return () => {
    stopTouches();
    stopMouse();
  };
}

/**
 * Browsers give a touch to their own scrolling unless its first move is refused, which only listeners on the element
 * itself can do.
 */
function listenToTouchDrags(element: HTMLElement, { begin, move, end }: DragListener): () => void {
  const listeners = new AbortController();
  const { signal } = listeners;
  // A touch stays with what it began on. When that has gone from the page meanwhile, its end doesn't come up to here.
  const endOfGone = ({ target, currentTarget }: Event) => {
    if (target === currentTarget && target instanceof Node && !element.contains(target)) {
      end(true);
    }
  };
  element.addEventListener(
    'touchstart',
    ({ touches, target }) => {
      begin(toPoint(touches[0]), target);
      target?.addEventListener('touchend', endOfGone, { signal });
      target?.addEventListener('touchcancel', endOfGone, { signal });
    },
    { signal, passive: true },
  );
  element.addEventListener(
    'touchmove',
    (event) => {
      if (move(toPoint(event.touches[0])) && event.cancelable) {
        event.preventDefault();
      }
    },
    { signal, passive: false },
  );
  element.addEventListener('touchend', () => end(), { signal });
  element.addEventListener('touchcancel', () => end(true), { signal });
  return () => listeners.abort();
}

export function listenToMouseDrags(element: HTMLElement, { begin, move, end }: DragListener): () => void {
  const listeners = new AbortController();
  const { signal } = listeners;
  element.addEventListener(
    'mousedown',
    (event) => {
      if (event.button === 0) {
        begin(toPoint(event), event.target);
      }
    },
    { signal },
  );
  window.addEventListener('mousemove', (event) => move(toPoint(event)), { signal });
  window.addEventListener(
    'mouseup',
    () => {
      if (end()) {
        ignoreNextClick();
      }
    },
    { signal },
  );
  // A picture would be dragged out of the page instead.
  element.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  return () => listeners.abort();
}

const toPoint = ({ clientX, clientY }: { clientX: number; clientY: number }): DragPoint => ({
  x: clientX,
  y: clientY,
});

/** A mouse that dragged something is let go above some button. */
function ignoreNextClick(): void {
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }), 0);
}
