import { searchStore } from '../../../core/stores/searchStore';
import { getSearchProducts } from '../model/getSearchProducts';
import type { SearchProductViewModel } from '../model/searchProductViewModel';
import type { SearchProductType } from '../model/searchVocabulary';

/** Selects a product. An error shown for the one before is of no use any more. */
export function setSearchProduct(
  selectedProduct?: SearchProductViewModel,
  store: Pick<typeof searchStore, 'setState'> = searchStore,
): void {
  store.setState({ selectedProduct, searchMaskError: undefined });
}

export function setSearchProductByType(
  productType: SearchProductType,
  getProducts = getSearchProducts,
  selectProduct = setSearchProduct,
): void {
  selectProduct(getProducts().find(({ type }) => type === productType));
}
