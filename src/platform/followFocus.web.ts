/** What slides in can't be seen, nor take the focus, in its first frames. */
const FRAMES = 10;

/** Leads whoever uses the keyboard to what their last press has brought up. Others lose nothing and are left alone. */
export function followFocus(element: unknown): void {
  const pressed = document.activeElement;
  if (element instanceof HTMLElement && pressed?.matches(':focus-visible')) {
    tryToFocus(element, pressed, FRAMES);
  }
}

function tryToFocus(element: HTMLElement, pressed: Element, frames: number): void {
  element.focus({ preventScroll: true });
  if (document.activeElement === pressed && frames > 0) {
    requestAnimationFrame(() => tryToFocus(element, pressed, frames - 1));
  }
}
