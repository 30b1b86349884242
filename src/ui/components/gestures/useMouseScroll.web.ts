import { type RefObject, useEffect } from 'react';

import { listenToMouseDrags } from './listenToDrags';
import type { Scrollable } from './useMouseScroll';

const DRAG_START = 8;
/** A drag of this part of a page turns it. */
const TURNING_PART = 0.2;

/** Lets a mouse drag a horizontal list like a finger does, from page to page. */
export function useMouseScroll(list: RefObject<Scrollable | null>, pageWidth: number): void {
  useEffect(() => {
    const element: unknown = list.current?.getScrollableNode();
    if (!(element instanceof HTMLElement)) {
      return undefined;
    }
    let start = { x: 0, scrollLeft: 0 };
    let isHeld = false;
    let isDragging = false;

    return listenToMouseDrags(element, {
      begin: ({ x }) => {
        start = { x, scrollLeft: element.scrollLeft };
        isHeld = true;
      },
      move: ({ x }) => {
        isDragging ||= isHeld && Math.abs(x - start.x) >= DRAG_START;
        if (isDragging) {
          element.style.scrollSnapType = 'none';
          element.scrollLeft = start.scrollLeft + start.x - x;
        }
        return isDragging;
      },
      end: () => {
        const wasDragging = isDragging;
        isHeld = false;
        isDragging = false;
        if (wasDragging) {
          const pages = (element.scrollLeft - start.scrollLeft) / pageWidth;
          const turned = Math.sign(pages) * Math.ceil(Math.abs(pages) - TURNING_PART);
          scrollTo(element, start.scrollLeft + turned * pageWidth);
        }
        return wasDragging;
      },
    });
  }, [list, pageWidth]);
}

/** Slides there; until then the list must not snap back to the page it comes from. */
function scrollTo(element: HTMLElement, offset: number): void {
  const left = Math.min(Math.max(offset, 0), element.scrollWidth - element.clientWidth);
  const restoreSnapping = () => {
    if (Math.abs(element.scrollLeft - left) < 1) {
      element.style.scrollSnapType = '';
      element.removeEventListener('scroll', restoreSnapping);
    }
  };
  element.addEventListener('scroll', restoreSnapping);
  // Not `scrollTo`, which the list replaces on its element.
  element.scroll({ left, behavior: 'smooth' });
}
