import type { ImageSourcePropType } from 'react-native';
import type { SearchMask } from './searchRecords';
import type { SearchProductType } from './searchVocabulary';

/** A search that the traveller made and can repeat. */
export type RecentSearch = {
  id: string;
  searchProductType: SearchProductType;
  searchMask: SearchMask;
  /** The destination's picture: an address, or a picture of the app. */
  image?: string | ImageSourcePropType;
};
