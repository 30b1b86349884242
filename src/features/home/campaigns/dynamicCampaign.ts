import type { BottomTabTypes } from '../../../navigation/routeNames';
import type { SearchProductType } from '../../search/model/searchVocabulary';

/** A banner as remote configuration describes it. */
export type DynamicCampaign = {
  /** Its name, in the list and in analytics. */
  type: string;
  enabled?: boolean;
  /** What a tap opens; the app may not know it. */
  product?: SearchProductType | BottomTabTypes | (string & {});
  /** Tells the search where it came from. */
  subSource?: string;
  backgroundImageUrl?: string;
  /** Of the picture, in points. */
  height?: number;
};
