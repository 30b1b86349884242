/** Leads whoever uses the keyboard to what their last press has brought up. Others lose nothing and are left alone. */
export function followFocus(element: unknown): void {
  if (element instanceof HTMLElement && document.activeElement?.matches(':focus-visible')) {
    // It may still slide into place.
    element.focus({ preventScroll: true });
  }
}
