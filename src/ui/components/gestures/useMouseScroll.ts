import type { RefObject } from 'react';

/** A list or a scroll view. */
export type Scrollable = { getScrollableNode(): unknown };

/** Phones have no mouse to drag a list with. */
export function useMouseScroll(_list: RefObject<Scrollable | null>, _pageWidth: number): void {}
