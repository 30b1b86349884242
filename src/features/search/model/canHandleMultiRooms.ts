import { SearchProductType } from './searchVocabulary';

export function canHandleMultiRooms(product: SearchProductType): boolean {
  return product === SearchProductType.hotel || product === SearchProductType.dp;
}
