import { SearchProductType } from './searchVocabulary';

export function canHandleFlexibleDates(product: SearchProductType): boolean {
  return product === SearchProductType.hotel || product === SearchProductType.dp;
}
