import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useCallback, useEffect, useMemo } from 'react';
import { useCleanUpOnClose } from '../../navigation/useCleanUpOnClose';
import { BasicStatusBarStyle } from '../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../ui/statusBar/useStatusBar';
import { ResultsPills } from '../hotels/results/ResultsPills';
import { PaginationOffsetTypeValueMap, useHotelPagination } from '../hotels/results/useHotelPagination';
import { useNoResultsCallback } from '../hotels/results/useNoResultsCallback';
import { areThereHotelSelectedFilters } from '../hotels/search/adapters/hasFilterValidValue';
import type { SearchKind } from '../hotels/search/liveSearch/liveSearchKind';
import { SearchEditableHeader } from '../search/header/SearchEditableHeader';
import { useSearchOfResults } from '../search/header/useSearchOfResults';
import { HotelSearchType } from '../search/model/hotelSearchType';
import { HotelOpenSearchResultsBody } from './list/HotelOpenSearchResultsBody';
import { HotelOpenSearchResultsListHeader } from './list/HotelOpenSearchResultsListHeader';
import { adaptOpenSearchCard } from './list/openSearchCard';
import { HotelOpenSearchResultsListFooter } from './list/openSearchSkeletons';
import type { OpenSearch } from './openSearch';
import {
  areThereOpenFiltersApplied,
  changeOpenSearchPreferences,
  onOpenSearchPreferencesUpdate,
  resetOpenSearchError,
  resetOpenSearchResource,
  searchOpen,
  searchSelectedDestination,
  updateOpenSearch,
} from './openSearchActions';

const PAGE = PaginationOffsetTypeValueMap[HotelSearchType.OpenSearch];

type SortModal<K extends SearchKind> = ComponentProps<typeof ResultsPills<K['options']['sort']>>['sortModal'];

type Props<K extends SearchKind> = { openSearch: OpenSearch<K> };

/** The destinations of a search for a theme or a country. */
export function OpenResultsScreen<K extends SearchKind>({
  openSearch,
  sortModal,
}: Props<K> & { sortModal: SortModal<K> }) {
  const { useStore, isSearch } = openSearch;
  const searchPreferences = useStore((state) => state.searchPreferences);
  const search = useSearchOfResults(useStore, openSearch.sanitizePreferences);

  useStatusBar(BasicStatusBarStyle.dark);
  const navigation = useNavigation();
  const destination = searchPreferences?.destinationCity?.displayTitle;
  useEffect(() => navigation.setOptions({ title: destination }), [navigation, destination]);

  useCleanUpOnClose(() => {
    openSearch.cleanOngoingRequests();
    resetOpenSearchResource(openSearch);
  });
  useEffect(() => {
    if (openSearch.isSearch(searchPreferences)) {
      onOpenSearchPreferencesUpdate(openSearch, searchPreferences);
    }
  }, [openSearch, searchPreferences]);

  return (
    <SearchEditableHeader
      {...search}
      productType={openSearch.productType}
      setSearchMask={(mask) => changeOpenSearchPreferences(openSearch, openSearch.buildPreferences(mask))}
    >
      {isSearch(searchPreferences) && (
        <>
          {/* Before the list: by keyboard they would come after its last card. */}
          <OpenResultsPills
            openSearch={openSearch}
            searchPreferences={searchPreferences}
            sortModal={sortModal}
          />
          <OpenResultsBody openSearch={openSearch} searchPreferences={searchPreferences} />
        </>
      )}
    </SearchEditableHeader>
  );
}

type SearchProps<K extends SearchKind> = Props<K> & { searchPreferences: K['preferences'] };

function OpenResultsBody<K extends SearchKind>({ openSearch, searchPreferences }: SearchProps<K>) {
  const { useStore, describeList, testIDs } = openSearch;
  const resource = useStore((state) => state.productsResource);
  const { pagination } = useStore((state) => state.searchOptions);
  const products = resource.data?.products;
  const destination = searchPreferences.destinationCity;

  const cards = useMemo(() => {
    const { getHotel } = describeList();
    return (products ?? []).map((product) => adaptOpenSearchCard(getHotel(product)));
  }, [products, describeList]);
  const { isFetchingMore, shouldShowListFooter, hasNextPageFailed, fetchNextPage } = useHotelPagination({
    pagination,
    offsetValue: PAGE,
    cardsLength: products?.length,
    resource,
    fetchNextPage: () =>
      void updateOpenSearch(openSearch, searchPreferences, {
        pagination: { ...pagination, offset: pagination.offset + PAGE },
      }),
  });
  const noResults = useNoResultsCallback(
    () => areThereOpenFiltersApplied(openSearch),
    () => void updateOpenSearch(openSearch, searchPreferences, { appliedFilters: {} }),
  );
  const openCard = useCallback(
    (productId: number) => searchSelectedDestination(openSearch, productId, searchPreferences),
    [openSearch, searchPreferences],
  );

  return (
    <HotelOpenSearchResultsBody
      {...noResults}
      cards={cards}
      resource={resource}
      destination={destination}
      isFetchingMore={isFetchingMore}
      fetchNextPage={fetchNextPage}
      resetError={() => resetOpenSearchError(openSearch)}
      listHeaderComponent={
        <HotelOpenSearchResultsListHeader pagination={pagination} destination={destination} />
      }
      listFooterComponent={
        <HotelOpenSearchResultsListFooter
          isVisible={shouldShowListFooter}
          onRetryPress={hasNextPageFailed ? fetchNextPage : undefined}
          testID={testIDs.footer}
        />
      }
      testID={testIDs.list}
      onCardPress={openCard}
      onErrorPress={() => void searchOpen(openSearch, searchPreferences)}
    />
  );
}

function OpenResultsPills<K extends SearchKind>({
  openSearch,
  searchPreferences,
  sortModal,
}: SearchProps<K> & { sortModal: SortModal<K> }) {
  const { useStore, getSortConfiguration } = openSearch;
  const resource = useStore((state) => state.productsResource);
  const { sort, appliedFilters } = useStore((state) => state.searchOptions);
  const destinationType = searchPreferences.destinationCity?.type;
  const { sortValues } = useMemo(
    () => getSortConfiguration(destinationType),
    [getSortConfiguration, destinationType],
  );
  return (
    <ResultsPills
      resource={resource}
      productsLength={resource.data?.products?.length ?? 0}
      sort={sort}
      sortValues={sortValues}
      sortModal={sortModal}
      areFiltersApplied={areThereHotelSelectedFilters(appliedFilters)}
      onSort={(chosen) => void updateOpenSearch(openSearch, searchPreferences, { sort: chosen })}
      onFiltersPress={() => openSearch.showFilters(useStore.getState())}
    />
  );
}
