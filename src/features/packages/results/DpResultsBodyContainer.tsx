import { useCallback, useEffect, useMemo } from 'react';
import { dpStore } from '../../../core/stores/dpStore';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { useCleanUpOnClose } from '../../../navigation/useCleanUpOnClose';
import { HotelResultsBody } from '../../hotels/results/HotelResultsBody';
import { HotelResultsListFooter } from '../../hotels/results/HotelResultsFooters';
import { PreferencesContextProvider } from '../../hotels/results/PreferencesContext';
import { HotelTrackingEventAction } from '../../hotels/results/useHotel1SDPNavCallback';
import { PaginationOffsetTypeValueMap, useHotelPagination } from '../../hotels/results/useHotelPagination';
import { useNoResultsCallback } from '../../hotels/results/useNoResultsCallback';
import { useResultCards } from '../../hotels/results/useResultCards';
import { HotelSearchType } from '../../search/model/hotelSearchType';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { DatesSelectionType } from '../../search/model/searchVocabulary';
import { travellerHelper } from '../../search/model/travellerHelper';
import { isDpSearch } from '../isDpSearch';
import { onRegularDpSetSearchPreferences } from '../onRegularDpSetSearchPreferences';
import { adaptHotelCardsFromDpProducts } from '../search/adaptHotelCardsFromDpProducts';
import { cleanOngoingDpRequests } from '../search/cleanOngoingDpRequests';
import { updateDpSearch } from '../search/dpSearchActions';
import { DpResultsListHeader } from './DpResultsListHeader';
import { DpResultsSkeleton } from './DpResultsSkeleton';
import {
  areThereDpFiltersApplied,
  onDpSearchPreferencesUpdate,
  resetDpError,
  resetDpResource,
  searchDp,
} from './dpResultsActions';
import { useDp1SdpNavCallback } from './useDp1SdpNavCallback';

const PAGE = PaginationOffsetTypeValueMap[HotelSearchType.Regular];

/** The packages of the stored search. */
export function DpResultsBodyContainer() {
  const searchPreferences = dpStore((state) => state.searchPreferences);
  useCleanUpOnClose(() => {
    cleanOngoingDpRequests();
    resetDpResource();
  });
  useEffect(() => {
    if (isDpSearch(searchPreferences)) {
      onDpSearchPreferencesUpdate(searchPreferences);
    }
  }, [searchPreferences]);
  return isDpSearch(searchPreferences) && <DpResults searchPreferences={searchPreferences} />;
}

function DpResults({ searchPreferences }: { searchPreferences: DpSearchPreferences }) {
  const resource = dpStore((state) => state.productsResource);
  const { pagination } = dpStore((state) => state.searchOptions);
  const appSearchId = dpStore((state) => state.trackingFields?.appSearchId);
  const { products, partialProducts } = resource.data ?? {};
  const { origin, destinationCity, rooms } = searchPreferences;
  const searchedHotelId = destinationCity?.hotelId;

  const cards = useResultCards(products, searchedHotelId, adaptHotelCardsFromDpProducts);
  const { isFetchingMore, shouldShowListFooter, hasNextPageFailed, fetchNextPage } = useHotelPagination({
    pagination,
    offsetValue: PAGE,
    cardsLength: products?.length,
    isLoading: resource.isLoading,
    fetchNextPage: () =>
      void updateDpSearch(searchPreferences, {
        pagination: { ...pagination, offset: pagination.offset + PAGE },
      }),
  });
  const onCardPress = useDp1SdpNavCallback({
    products,
    travellers: rooms,
    appSearchId,
    hotelTrackingEventAction: HotelTrackingEventAction.CardHotel,
    searchedHotelId,
  });
  const noResults = useNoResultsCallback(areThereDpFiltersApplied, () => {
    void updateDpSearch(searchPreferences, { appliedFilters: {} });
  });
  const context = useMemo(() => ({ searchPreferences }), [searchPreferences]);

  return (
    <PreferencesContextProvider value={context}>
      <HotelResultsBody
        {...noResults}
        cards={cards}
        resource={resource}
        productsLength={products?.length}
        roomsCount={rooms.length}
        travellersCount={travellerHelper.getTotalNumber(rooms)}
        isFetchingMore={isFetchingMore}
        fetchNextPage={fetchNextPage}
        resetError={resetDpError}
        loadingComponent={DpResultsSkeleton}
        loadingComponentProps={{
          hasChildren: true,
          partialDpProducts: partialProducts,
          showFlightHeaderSection: searchPreferences.datesSelectionType === DatesSelectionType.Calendar,
        }}
        listHeaderComponent={
          <DpResultsListHeader
            pagination={pagination}
            flight={products?.[0]?.transport}
            locations={[origin, destinationCity]}
          />
        }
        listFooterComponent={
          <HotelResultsListFooter
            shouldShowSkeleton={shouldShowListFooter}
            onRetryPress={hasNextPageFailed ? fetchNextPage : undefined}
            testID="Dp"
          />
        }
        testID="Dp"
        onCardPress={onCardPress}
        onDatesUpdated={useDateChange(searchPreferences)}
        onErrorPress={() => void searchDp(searchPreferences)}
      />
    </PreferencesContextProvider>
  );
}

/** Searches the other dates of a hotel that is sold out. */
const useDateChange = (searchPreferences: DpSearchPreferences) =>
  useCallback(
    (departureDate: number, returnDate: number) =>
      onRegularDpSetSearchPreferences({
        ...searchPreferences,
        vtSubSource: TrackingSubsources.DpSearchByNameAlternatives,
        datesSelectionType: DatesSelectionType.Calendar,
        regularDates: { departureDate, returnDate },
      }),
    [searchPreferences],
  );
