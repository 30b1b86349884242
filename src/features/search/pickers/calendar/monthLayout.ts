import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { CalendarMonth } from '../../model/calendar';

const DAY_HEIGHT = LayoutDimensions.spacing12x;
const NARROW_DAY_HEIGHT = LayoutDimensions.spacing11x;
const NARROW_WIDTH = 350;

const VISIBLE_FROM = 0.5;
/** The header, the chosen dates and the button, on a phone with a notch. The list opens before it is measured. */
const HEIGHT_AROUND_LIST = 320;

export const WEEK_GAP = LayoutDimensions.spacingHalf;
export const MONTH_HEADER_HEIGHT = LayoutDimensions.spacing14x;
/** Seven columns that are wider than this no longer read as weeks. */
export const LARGEST_CALENDAR_WIDTH = 480;

/** The place of something in the list, in points from its top. */
export type Place = { top: number; height: number };

/** Days are about as high as they are wide, so that a single chosen day is a circle. */
export function getDayHeight(windowWidth: number): number {
  return windowWidth < NARROW_WIDTH ? NARROW_DAY_HEIGHT : DAY_HEIGHT;
}

/** Every height is known beforehand, so any month can be shown without drawing those above it. */
export function layOutMonths(months: readonly CalendarMonth[], dayHeight: number): Place[] {
  let top = 0;
  return months.map(({ weeks }) => {
    const place = { top, height: MONTH_HEADER_HEIGHT + weeks.length * (dayHeight + WEEK_GAP) };
    top += place.height;
    return place;
  });
}

/** As many months as could touch the screen, and one beyond each of its ends. */
export function countDrawnMonths(places: readonly Place[], screenHeight: number): number {
  const smallest = Math.min(...places.map(({ height }) => height));
  return Math.min(places.length, Math.ceil(screenHeight / smallest) + 2);
}

/** The first of the months to draw when the list is scrolled to `top`. */
export function getFirstDrawnMonth(places: readonly Place[], drawnCount: number, top: number): number {
  const firstOnScreen = places.findIndex((place) => place.top + place.height > top);
  return Math.min(Math.max(0, firstOnScreen - 1), places.length - drawnCount);
}

export function isVisible({ top, height }: Place, screen: Place): boolean {
  const visibleHeight = Math.min(top + height, screen.top + screen.height) - Math.max(top, screen.top);
  return visibleHeight >= height * VISIBLE_FROM;
}

/** Where the list opens: at the month, unless that is on the first screen anyway. */
export function getStart(month: Place | undefined, windowHeight: number): number {
  return month && !isVisible(month, { top: 0, height: windowHeight - HEIGHT_AROUND_LIST }) ? month.top : 0;
}
