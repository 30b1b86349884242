/** An inert part of the page can neither be pressed nor reached by keyboard. */
export function setInert(element: unknown, isInert: boolean): void {
  if (element instanceof HTMLElement) {
    element.inert = isInert;
  }
}
