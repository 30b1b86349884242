import type { SearchMask } from './searchRecords';
import type { SearchProductType } from './searchVocabulary';

/** A search that the traveller made and can repeat. */
export type RecentSearch = {
  id: string;
  searchProductType: SearchProductType;
  searchMask: SearchMask;
  /** The destination's picture: its address, or for a theme the name of the app's own (`ThemePicture`). */
  image?: string;
};
