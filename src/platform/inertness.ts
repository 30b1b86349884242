const doNothing = () => undefined;

/** Only browsers reach by keyboard what something else covers. */
export function makeInert(_element: unknown): () => void {
  return doNothing;
}

/** Phones keep the place of their screen readers themselves. */
export function rememberFocus(_element: unknown): void {}
