import { atomicAction } from '../../core/di/atomicAction';
import { diContainer, withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { NavigationHelper } from '../../navigation/helpers/navigationHelper';
import { getHotelSearchType } from '../hotels/getHotelSearchType';
import type { HotelProduct } from '../hotels/hotelProduct';
import { areThereHotelSelectedFilters } from '../hotels/search/adapters/hasFilterValidValue';
import { clearError } from '../hotels/search/liveSearch/clearError';
import type { SearchKind } from '../hotels/search/liveSearch/liveSearchKind';
import { startSearch, updateSearch } from '../hotels/search/liveSearch/resultList';
import { setSearchMask } from '../search/actions/searchPreferencesActions';
import { HotelSearchType } from '../search/model/hotelSearchType';
import type { SearchLocation } from '../search/model/searchRecords';
import { SearchLocationType } from '../search/model/searchVocabulary';
import type { OpenSearch } from './openSearch';

const identifySearch = withDependencies(
  (user: { getState(): { user: { data?: unknown } } }, uuidGenerator: { generate(): string }) => ({
    isUserAuthorized: Boolean(user.getState().user.data),
    appSearchId: uuidGenerator.generate(),
  }),
  ServiceKeys.UserStore,
  ServiceKeys.UUIDGenerator,
);

/** Begins a search, which drops what the list held. */
export const searchOpen = atomicAction(async function searchOpen<K extends SearchKind>(
  openSearch: OpenSearch<K>,
  preferences: K['preferences'],
): Promise<void> {
  const { isUserAuthorized, appSearchId } = identifySearch();
  const { defaultSortValue: sort } = openSearch.getSortConfiguration(preferences.destinationCity?.type);
  const options = { ...openSearch.defaultOptions, sort, isUserAuthorized };
  await startSearch(openSearch.describeList(), preferences, options, appSearchId);
});

type Changes<K extends SearchKind> = {
  sort?: K['options']['sort'];
  pagination?: K['options']['pagination'];
  appliedFilters?: K['options']['appliedFilters'];
};

/** Sorts, filters or pages the list. An offset above 0 adds the next page. */
export const updateOpenSearch = atomicAction(async function updateOpenSearch<K extends SearchKind>(
  openSearch: OpenSearch<K>,
  preferences: K['preferences'],
  changes: Changes<K>,
): Promise<void> {
  openSearch.cleanOngoingRequests();
  // Only a first answer is told to analytics.
  const list = { ...openSearch.describeList(), tracking: undefined };
  // The compiler doesn't see that all options have these fields.
  await updateSearch(list, preferences, changes as Partial<K['options']>);
});

/** The screen searches again: at its first drawing and whenever its preferences change. */
export const onOpenSearchPreferencesUpdate = atomicAction(function onOpenSearchPreferencesUpdate<
  K extends SearchKind,
>(openSearch: OpenSearch<K>, preferences: K['preferences']): void {
  if (getHotelSearchType(preferences.destinationCity?.type) === HotelSearchType.OpenSearch) {
    void searchOpen(openSearch, preferences);
  } else {
    openSearch.setRegularPreferences(preferences);
    openSearch.replaceWithRegularResults();
  }
});

/** A search that was changed in the header. The search form follows, unless it belongs to results of one destination. */
export const changeOpenSearchPreferences = atomicAction(function changeOpenSearchPreferences<
  K extends SearchKind,
>(openSearch: OpenSearch<K>, preferences: K['preferences']): void {
  openSearch.setPreferences(preferences);
  if (!NavigationHelper.isRoutePresent(openSearch.regularResultsRoute)) {
    diContainer.get(ServiceKeys.SetMainSearchPreferences)(preferences, openSearch.productType);
  }
});

export function areThereOpenFiltersApplied<K extends SearchKind>({ useStore }: OpenSearch<K>): boolean {
  return areThereHotelSelectedFilters(useStore.getState().searchOptions.appliedFilters);
}

/** The error has been shown; what the list holds stays. */
export function resetOpenSearchError<K extends SearchKind>({ useStore }: OpenSearch<K>): void {
  clearError(useStore);
}

/** Empties the list when its screen has closed. */
export function resetOpenSearchResource<K extends SearchKind>({ useStore }: OpenSearch<K>): void {
  useStore.setState({ productsResource: useStore.getState().productsResource.reset() });
}

/** The city, or the region that the back end knows as a tag, that a product stands for. */
export function getSearchLocationFromProduct({ geo }: Pick<HotelProduct, 'geo'>): SearchLocation {
  const { cityName, countryName, cityDisplayName, cityId, tagId } = geo;
  return {
    displayTitle: tagId ? cityName : cityDisplayName,
    displaySubtitle: countryName,
    name: cityName,
    code: String(tagId || cityId),
    country: countryName,
    city: cityName,
    type: tagId ? SearchLocationType.Tag : SearchLocationType.HotelCity,
    children: [],
  };
}

/** Searches a destination of the list, for the dates and travellers of the open search. */
export const searchSelectedDestination = atomicAction(function searchSelectedDestination<
  K extends SearchKind,
>(openSearch: OpenSearch<K>, productId: number, preferences: K['preferences']): void {
  const { getHotel } = openSearch.describeList();
  const { products } = openSearch.useStore.getState().productsResource.data ?? {};
  const hotel = products?.map(getHotel).find(({ id }) => id === productId);
  if (!hotel) {
    return;
  }
  const searchMask = openSearch.sanitizePreferences({
    ...preferences,
    destinationCity: getSearchLocationFromProduct(hotel),
  });
  setSearchMask(searchMask, openSearch.productType);
  openSearch.showRegularResults(searchMask);
});
