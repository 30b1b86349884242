import { clamp } from '../../utilities/clamp';

/** The height of the spinner's strip, the pull that refreshes, and where the strip rests meanwhile. */
export const HEADER_HEIGHT = 96;
export const MAX_PULL_DISTANCE = 144;

const LARGEST_OFFSET = Number.MAX_SAFE_INTEGER;

/** The list's scroll offset; beyond its top it counts as 0. */
export function toScrollY(contentOffset: number): number {
  'worklet';
  return clamp((contentOffset + 1) * (LARGEST_OFFSET / (LARGEST_OFFSET + 1)), 0, LARGEST_OFFSET);
}

/** How far the content is scrolled beyond the pull, up to the height of the strip. */
export function getRealScrollY(scrollY: number, pull: number): number {
  'worklet';
  return clamp(((scrollY - pull - 1) * HEADER_HEIGHT) / (HEADER_HEIGHT - 1), 0, HEADER_HEIGHT);
}

type DragState = { isScrolled: boolean; offsetY: number };

/** What a drag that has moved by `distance` since its start makes of the pull. */
export function followDrag(
  distance: number,
  { isScrolled, offsetY }: DragState,
): { offsetY: number; pull: number } {
  'worklet';
  // While the drag scrolls the content its way doesn't count: the pull begins at the top with the rest of it.
  const nextOffsetY = isScrolled && offsetY !== HEADER_HEIGHT ? -Math.abs(distance) : offsetY;
  return { offsetY: nextOffsetY, pull: clamp(distance + nextOffsetY, 0, MAX_PULL_DISTANCE) };
}
