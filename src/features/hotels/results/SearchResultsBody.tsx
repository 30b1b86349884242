import { useCallback, useMemo } from 'react';
import type { Resource } from '../../../core/resource';
import { HotelSearchType } from '../../search/model/hotelSearchType';
import type { HotelSearchPreferences } from '../../search/model/searchRecords';
import { DatesSelectionType } from '../../search/model/searchVocabulary';
import { travellerHelper } from '../../search/model/travellerHelper';
import { HotelResultsBody, type HotelResultsBodyProps } from './HotelResultsBody';
import { HotelResultsListFooter } from './HotelResultsFooters';
import { PreferencesContextProvider } from './PreferencesContext';
import {
  type HotelPaginationOptions,
  PaginationOffsetTypeValueMap,
  useHotelPagination,
} from './useHotelPagination';
import { useNoResultsCallback } from './useNoResultsCallback';

const PAGE = PaginationOffsetTypeValueMap[HotelSearchType.Regular];

type Pagination = HotelPaginationOptions['pagination'];

type SearchResultsBodyProps<Preferences, P extends { isLoading: boolean }> = Pick<
  HotelResultsBodyProps<P>,
  | 'cards'
  | 'loadingComponent'
  | 'loadingComponentProps'
  | 'listHeaderComponent'
  | 'showFavourite'
  | 'onFavouritePress'
  | 'onCardPress'
  | 'resetError'
  | 'testID'
> & {
  resource: Resource<{ products: readonly unknown[] | null }>;
  pagination: Pagination;
  searchPreferences: Preferences;
  searchAgain: (searchPreferences: Preferences) => Promise<void>;
  /** Asks for the next page, or for the results without filters. */
  updateSearch: (
    searchPreferences: Preferences,
    changes: { pagination: Pagination } | { appliedFilters: Record<string, never> },
  ) => Promise<void>;
  areThereFiltersApplied: () => boolean;
  /** Takes the search with other dates, for a hotel that is sold out. */
  setSearchPreferences: (searchPreferences: Preferences) => void;
  /** What analytics call a search for these dates. */
  alternativesSubSource: string;
};

/** What the results of hotels and of packages have in common. */
export function SearchResultsBody<
  Preferences extends HotelSearchPreferences,
  P extends { isLoading: boolean },
>({
  resource,
  pagination,
  searchPreferences,
  searchAgain,
  updateSearch,
  areThereFiltersApplied,
  setSearchPreferences,
  alternativesSubSource,
  testID,
  ...body
}: SearchResultsBodyProps<Preferences, P>) {
  const { rooms } = searchPreferences;
  const { isFetchingMore, shouldShowListFooter, hasNextPageFailed, fetchNextPage } = useHotelPagination({
    pagination,
    offsetValue: PAGE,
    cardsLength: resource.data?.products?.length,
    resource,
    fetchNextPage: () =>
      void updateSearch(searchPreferences, {
        pagination: { ...pagination, offset: pagination.offset + PAGE },
      }),
  });
  const noResults = useNoResultsCallback(areThereFiltersApplied, () => {
    void updateSearch(searchPreferences, { appliedFilters: {} });
  });
  const context = useMemo(() => ({ searchPreferences }), [searchPreferences]);
  const onDatesUpdated = useCallback(
    (departureDate: number, returnDate: number) =>
      setSearchPreferences({
        ...searchPreferences,
        vtSubSource: alternativesSubSource,
        datesSelectionType: DatesSelectionType.Calendar,
        regularDates: { departureDate, returnDate },
      }),
    [searchPreferences, setSearchPreferences, alternativesSubSource],
  );
  return (
    <PreferencesContextProvider value={context}>
      <HotelResultsBody
        {...body}
        {...noResults}
        resource={resource}
        roomsCount={rooms.length}
        travellersCount={travellerHelper.getTotalNumber(rooms)}
        isFetchingMore={isFetchingMore}
        fetchNextPage={fetchNextPage}
        listFooterComponent={
          <HotelResultsListFooter
            shouldShowSkeleton={shouldShowListFooter}
            onRetryPress={hasNextPageFailed ? fetchNextPage : undefined}
            testID={testID}
          />
        }
        testID={testID}
        onDatesUpdated={onDatesUpdated}
        onErrorPress={() => void searchAgain(searchPreferences)}
      />
    </PreferencesContextProvider>
  );
}
