import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

export type ArrowKeysOptions = {
  list: RefObject<ScrollView | null>;
  /** Days are written YYYY-MM-DD, which is also the id of a day's view. */
  startDay: string;
  firstDay: string;
  lastDay: string;
  /** Only the months around the screen are drawn. */
  scrollToMonthOf: (day: string) => void;
};

/** Phones move the focus between the days by themselves. */
export function useArrowKeys(_options: ArrowKeysOptions): void {}
