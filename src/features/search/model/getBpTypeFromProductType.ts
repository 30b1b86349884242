import { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { SearchProductType } from './searchVocabulary';

/** Products of web pages count as flights. */
export function getBpTypeFromProductType(product: SearchProductType): BusinessProfileType {
  switch (product) {
    case SearchProductType.hotel:
      return BusinessProfileType.hotel;
    case SearchProductType.dp:
      return BusinessProfileType.dp;
    default:
      return BusinessProfileType.flight;
  }
}
