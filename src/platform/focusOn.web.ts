export function focusOn(element: unknown): void {
  if (element instanceof HTMLElement) {
    element.focus();
  }
}
