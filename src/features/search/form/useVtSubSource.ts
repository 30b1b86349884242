import { useNavigationState, useRoute } from '@react-navigation/native';
import { getVtSubSource } from '../model/getVtSubSource';
import type { SearchMask } from '../model/searchRecords';
import type { SearchProductType } from '../model/searchVocabulary';

/** The sub-source of a search that is started from the screen around this view. */
export function useVtSubSource(searchMask: SearchMask, productType: SearchProductType): string | undefined {
  const { name: routeName } = useRoute();
  return useNavigationState((navigationState) =>
    getVtSubSource({ searchMask, productType, routeName, navigationState }),
  );
}
