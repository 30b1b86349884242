/** Of sheets that leave about half of the screen behind them visible. */
export const HALF_SCREEN_HEIGHT = 412;
