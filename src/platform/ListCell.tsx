import type { ComponentType } from 'react';

/** Phones read the cards of a recycling list as they lie on the screen. */
export const ListCell: ComponentType | undefined = undefined;
export const GridCell = ListCell;
