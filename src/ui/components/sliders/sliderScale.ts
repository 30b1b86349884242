import { clamp } from '../../utilities/clamp';

/** A thumb stops at every multiple of the step, and exactly at both ends even where they are none. */
export type SliderScale = { min: number; max: number; step: number };

function toNearestStop({ min, max, step }: SliderScale, value: number): number {
  'worklet';
  const stop = clamp(Math.round(value / step) * step, min, max);
  const end = value - min < max - value ? min : max;
  return Math.abs(end - value) < Math.abs(stop - value) ? end : stop;
}

/** The value so many stops further on, or back. */
export function moveByStops({ min, max, step }: SliderScale, value: number, stops: number): number {
  'worklet';
  const start = stops > 0 ? Math.floor(value / step) : Math.ceil(value / step);
  return clamp((start + stops) * step, min, max);
}

/** Moves one of the thumbs, whose values ascend, as near to a value as the other leaves room for. */
export function moveThumb(
  scale: SliderScale,
  values: readonly number[],
  thumb: number,
  value: number,
): number[] {
  'worklet';
  const lowest = thumb === 0 ? scale.min : moveByStops(scale, values[thumb - 1], 1);
  const highest = thumb === values.length - 1 ? scale.max : moveByStops(scale, values[thumb + 1], -1);
  const moved = clamp(toNearestStop(scale, value), lowest, highest);
  return values.map((current, index) => (index === thumb ? moved : current));
}

/** Where on the track a value lies, from 0 to 1. On a range without extent the last thumb stands at the end. */
export function toPosition({ min, max }: SliderScale, value: number, isLast: boolean): number {
  'worklet';
  return max > min ? clamp((value - min) / (max - min), 0, 1) : Number(isLast);
}

export function toValue({ min, max }: SliderScale, position: number): number {
  'worklet';
  return min + clamp(position, 0, 1) * (max - min);
}

/** The thumb that a touch means: the nearer one or, where two cover each other, the one that can move that way. */
export function chooseThumb(
  scale: SliderScale,
  values: readonly number[],
  touch: number,
  direction: number,
  thumbWidth: number,
): number {
  'worklet';
  const last = values.length - 1;
  const low = toPosition(scale, values[0], last === 0);
  const high = toPosition(scale, values[last], true);
  const isLow = high - low < thumbWidth ? direction < 0 : touch - low < high - touch;
  return isLow ? 0 : last;
}
