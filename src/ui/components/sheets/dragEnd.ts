import { withDelay, withTiming } from 'react-native-reanimated';

const CLOSING_PART = 0.4;
const PROJECTED_SECONDS = 0.2;
/** Time for the owner to close the sheet from where it was let go. */
const CLOSING_TIME = 300;

/** Whether a sheet let go at this distance and speed (points, points per second) would land mostly off the screen. */
export function isSwipedAway(distance: number, velocity: number, sheetHeight: number): boolean {
  'worklet';
  return distance > 0 && distance + velocity * PROJECTED_SECONDS > sheetHeight * CLOSING_PART;
}

/** The way back to its place: at once, or, after a swipe away, only if the sheet is still there. */
export function returnFrom(isAway: boolean): number {
  'worklet';
  return isAway ? withDelay(CLOSING_TIME, withTiming(0)) : withTiming(0);
}
