import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type SearchState, searchStore } from '../../../core/stores/searchStore';
import { searchNavigationHelper } from '../../../navigation/helpers/searchNavigationHelper';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { addRecentSearch } from '../actions/addRecentSearch';
import { loadSearchProducts } from '../actions/loadSearchProducts';
import { setMainSearchMaskError, setSearchMaskError } from '../actions/searchMaskErrorActions';
import { selectProductType, setSearchMask } from '../actions/searchPreferencesActions';
import { setSearchProduct } from '../actions/searchProductActions';
import { checkSearchMaskError } from '../model/checkSearchMaskError';
import { defaultSearchParametersRetriever } from '../model/defaultSearchParametersRetriever';
import { getSanitizedSearchPreferences } from '../model/getSanitizedSearchPreferences';
import type { SearchMaskError } from '../model/searchMaskError';
import type { SearchProductViewModel } from '../model/searchProductViewModel';
import type { SearchMask } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';
import { showResults } from '../results/showResults';
import { showFrenchToResults, showHolidayResults, showHotelSunriseResults } from '../results/showWebResults';
import { searchTrackingHelper } from '../tracking/searchTrackingHelper';
import { SearchComponent } from './SearchComponent';
import { useVtSubSource } from './useVtSubSource';

/** The selected product's search, read for today. */
export const selectSearchMask = (
  state: Pick<SearchState, 'selectedProduct' | 'mainSearchPreferences'>,
): SearchMask => getSanitizedSearchPreferences(selectProductType(state), state.mainSearchPreferences);

type Props = { showShadow: boolean; expanded: boolean; style?: StyleProp<ViewStyle> };

/** Connects the search form to the stored searches: collapsed on the home screen, whole on the search screen. */
export function SearchContainer({ showShadow, expanded, style }: Props) {
  const [products] = useState(() => loadSearchProducts());
  const selectedProduct = searchStore((state) => state.selectedProduct);
  const searchMaskError = searchStore((state) => state.searchMaskError);
  const mainSearchPreferences = searchStore((state) => state.mainSearchPreferences);
  const productType = selectProductType({ selectedProduct });
  const searchMask = selectSearchMask({ selectedProduct, mainSearchPreferences });
  const vtSubSource = useVtSubSource(searchMask, productType);
  useStatusBar(BasicStatusBarStyle.dark);

  const showError = (error?: SearchMaskError | null) => setSearchMaskError(error, setMainSearchMaskError());
  const tapProduct = (product: SearchProductViewModel) => {
    searchTrackingHelper.trackSearchProductTap(product.type);
    setSearchProduct(product);
    goToProduct(product.type);
  };
  const search = () => {
    // Read anew: the form may have been left open over midnight.
    const maskToSearch = { ...selectSearchMask(searchStore.getState()), vtSubSource };
    setSearchMask({ vtSubSource });
    const error = checkSearchMaskError(productType, maskToSearch);
    showError(error);
    if (!error) {
      void addRecentSearch(maskToSearch, productType);
      showResults(productType, maskToSearch);
    }
  };

  return (
    <SearchComponent
      productType={productType}
      searchMask={searchMask}
      searchMaskError={searchMaskError}
      setSearchMaskError={showError}
      onUpdateSearchMask={setSearchMask}
      products={products}
      selectedProduct={selectedProduct}
      onProductTap={tapProduct}
      onFindTap={() => goToProduct(productType)}
      onSearchTap={search}
      showShadow={showShadow}
      expanded={expanded}
      style={style}
    />
  );
}

function goToProduct(productType: SearchProductType): void {
  switch (productType) {
    case SearchProductType.holiday:
      showHolidayResults();
      break;
    case SearchProductType.hotelSunrise:
      showHotelSunriseResults();
      break;
    case SearchProductType.frenchTo:
      showFrenchToResults();
      break;
    default:
      setSearchMask({ vtSubSource: defaultSearchParametersRetriever.getDefaultVtSubSource(productType) });
      searchNavigationHelper().navigateToSearchScreen();
  }
}
