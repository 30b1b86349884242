/** Only browsers reach by keyboard what another screen covers. */
export function setInert(_element: unknown, _isInert: boolean): void {}
