/** Draws what `change` sets before the next tap or key can come in between. The native side has no such call. */
export const drawAtOnce = (change: () => void): void => change();
