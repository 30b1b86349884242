/** The value, or the limit that it lies beyond. */
export function clamp(value: number, lowest: number, highest: number): number {
  'worklet';
  return Math.max(lowest, Math.min(highest, value));
}
