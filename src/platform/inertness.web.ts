const HIDDEN = '[aria-hidden="true"]';
/** The element of a part that had the focus last. */
const lastFocused = new WeakMap<HTMLElement, HTMLElement>();

export function rememberFocus(element: unknown): void {
  if (element instanceof HTMLElement) {
    element.addEventListener('focusin', ({ target }) => {
      if (target instanceof HTMLElement) {
        lastFocused.set(element, target);
      }
    });
  }
}

/**
 * An inert part of the page can neither be pressed nor reached by keyboard. Gives the function that ends it and brings
 * the focus back to where it was.
 */
export function makeInert(element: unknown): () => void {
  if (!(element instanceof HTMLElement)) {
    return () => undefined;
  }
  // A covered screen has a header, too, which the navigator hides together with it.
  const part = element.closest<HTMLElement>(HIDDEN) ?? element;
  part.inert = true;
  // Tabs lie in one screen, which can come back with another of them than the one that was covered with it.
  const uncovering = new MutationObserver(() => {
    part.inert = part.matches(HIDDEN);
  });
  if (part !== element) {
    uncovering.observe(part, { attributeFilter: ['aria-hidden'] });
  }
  return () => {
    uncovering.disconnect();
    part.inert = false;
    // A sheet that opens meanwhile keeps it; the screen that closes does not.
    if (document.activeElement === document.body || document.activeElement?.closest(HIDDEN)) {
      lastFocused.get(element)?.focus({ preventScroll: true });
    }
  };
}
