import { atomicAction } from '../../../core/di/atomicAction';
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { recentSearchesStore } from '../../../core/stores/recentSearchesStore';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { setMainSearchPreferences } from '../../search/actions/searchPreferencesActions';
import { setSearchProduct } from '../../search/actions/searchProductActions';
import { buildSearchPreferences } from '../../search/model/buildSearchPreferences';
import { getSearchProducts } from '../../search/model/getSearchProducts';
import type { RecentSearch } from '../../search/model/recentSearch';
import type { SearchProductType } from '../../search/model/searchVocabulary';
import { showResults } from '../../search/results/showResults';

type RecentSearches = Pick<typeof recentSearchesStore, 'getState' | 'setState'>;

/** Drops the searches whose first day has passed. */
export const verifyRecentSearches = atomicAction(function verifyRecentSearches(
  dates: Pick<UnixDateGenerator, 'now' | 'isAfterInDays'> = new UnixDateGenerator(),
  store: RecentSearches = recentSearchesStore,
): void {
  const now = dates.now();
  store.setState({
    recentSearches: store
      .getState()
      .recentSearches.filter(
        ({ searchMask: { departureDate } }) => !departureDate || !dates.isAfterInDays(now, departureDate),
      ),
  });
});

export const deleteRecentSearch = atomicAction(async function deleteRecentSearch(
  recentSearch: Pick<RecentSearch, 'id'>,
  store: RecentSearches = recentSearchesStore,
): Promise<void> {
  store.setState({
    recentSearches: store.getState().recentSearches.filter(({ id }) => id !== recentSearch.id),
  });
});

const subSources: Readonly<Partial<Record<SearchProductType, string>>> = {
  flight: TrackingSubsources.RS_FlightSearch,
  hotel: TrackingSubsources.RS_HotelSearch,
  dp: TrackingSubsources.RS_DPSearch,
};

export const getRecentSearchSubSource = (productType: SearchProductType): string | undefined =>
  subSources[productType];

/** Searches again. The search form shows this search from then on, unless its product is no longer offered. */
export function repeatRecentSearch(
  { searchProductType, searchMask }: Pick<RecentSearch, 'searchProductType' | 'searchMask'>,
  getProducts = getSearchProducts,
  openResults = showResults,
): void {
  const repeated = { ...searchMask, vtSubSource: getRecentSearchSubSource(searchProductType) };
  const product = getProducts().find(({ type }) => type === searchProductType);
  if (product) {
    setSearchProduct(product);
  }
  // Taken whole: what this search lacks, such as a way back, must not stay from the one before.
  setMainSearchPreferences(buildSearchPreferences(searchProductType, repeated), searchProductType);
  openResults(searchProductType, repeated);
}
