import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** What a card leaves free: above for title and departure, below for the dots. */
export const DailyDealsStyleConfigurations = {
  topPadding: LayoutDimensions.spacing17x,
  bottomPadding: LayoutDimensions.spacing18x,
} as const;
