/** Below the status bar. */
export const HEADER_HEIGHT = 84;
