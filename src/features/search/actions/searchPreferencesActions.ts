import { type SearchState, searchStore } from '../../../core/stores/searchStore';
import { buildSearchPreferences } from '../model/buildSearchPreferences';
import { getSanitizedSearchPreferences } from '../model/getSanitizedSearchPreferences';
import type { SearchMask, SearchPreferences } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';

type Store = Pick<typeof searchStore, 'getState' | 'setState'>;

export const selectProductType = ({ selectedProduct }: Pick<SearchState, 'selectedProduct'>) =>
  selectedProduct?.type ?? SearchProductType.flight;

/** Stores a product's search as it is. */
export function setMainSearchPreferences(
  preferences: SearchPreferences[keyof SearchPreferences],
  productType?: SearchProductType,
  store: Store = searchStore,
): void {
  const state = store.getState();
  store.setState({
    mainSearchPreferences: {
      ...state.mainSearchPreferences,
      [productType ?? selectProductType(state)]: preferences,
    },
  });
}

/** Changes a part of a product's search. A field that is given without a value is emptied. */
export function setSearchMask(
  part: SearchMask,
  productType?: SearchProductType,
  store: Store = searchStore,
): void {
  const state = store.getState();
  const product = productType ?? selectProductType(state);
  const searchMask = { ...getSanitizedSearchPreferences(product, state.mainSearchPreferences), ...part };
  setMainSearchPreferences(buildSearchPreferences(product, searchMask), product, store);
}
