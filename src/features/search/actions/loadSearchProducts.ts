import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { jsonConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { languageAndCountryHelper } from '../../../core/config/languageAndCountryHelper';
import { AppLanguage } from '../../../core/config/marketVocabulary';
import { atomicAction } from '../../../core/di/atomicAction';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';
import { searchStore } from '../../../core/stores/searchStore';
import { getSearchProducts } from '../model/getSearchProducts';
import { SearchProductViewModel } from '../model/searchProductViewModel';
import { SearchProductType } from '../model/searchVocabulary';

/** The product that the displayed language's market starts with. */
export const getDefaultSearchProductType = atomicAction(function getDefaultSearchProductType(): unknown {
  return jsonConfigDeviceLanguageExtractor.getTypedConfigBasedOnDeviceLanguage(
    firebaseRemoteConfiguration.getConfigurationAsJson(FirebaseRemoteConfigKeys.DefaultSearchProduct),
  );
});

const isFrenchToEnabled = () =>
  languageAndCountryHelper.getLanguage() === AppLanguage.French &&
  getValueForBetaFeatureKey(BetaFeatureKey.FrenchTo);

/** The product tabs. The first form of a run selects the market's product; later ones keep the traveller's. */
export function loadSearchProducts(
  getProducts: () => SearchProductViewModel[] = getSearchProducts,
  getDefaultType: () => unknown = getDefaultSearchProductType,
  store: Pick<typeof searchStore, 'getState' | 'setState'> = searchStore,
  isFrenchToOffered: () => boolean | undefined = isFrenchToEnabled,
): SearchProductViewModel[] {
  const products = getProducts();
  if (!store.getState().selectedProduct) {
    const defaultType = getDefaultType();
    store.setState({ selectedProduct: products.find(({ type }) => type === defaultType) ?? products[0] });
  }
  const isFrenchToMissing = products.every(({ type }) => type !== SearchProductType.frenchTo);
  return isFrenchToMissing && isFrenchToOffered()
    ? [...products, SearchProductViewModel.getFrenchToSearchProduct()]
    : products;
}
