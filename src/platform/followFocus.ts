/** Only browsers show by keyboard what has come up elsewhere. */
export function followFocus(_element: unknown): void {}
