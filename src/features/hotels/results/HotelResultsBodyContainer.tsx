import { useCallback, useEffect, useMemo } from 'react';
import { hotelStore } from '../../../core/stores/hotelStore';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { useCleanUpOnClose } from '../../../navigation/useCleanUpOnClose';
import { getFavouriteCityId } from '../../favourites/favouriteCity';
import { useHotelFavouritePress } from '../../favourites/useHotelFavouritePress';
import { HotelSearchType } from '../../search/model/hotelSearchType';
import type { HotelSearchPreferences } from '../../search/model/searchRecords';
import { DatesSelectionType } from '../../search/model/searchVocabulary';
import { travellerHelper } from '../../search/model/travellerHelper';
import { adaptHotelCardsFromHotelProducts } from '../cards/adaptHotelCardsFromHotelProducts';
import {
  onHotelSearchPreferencesUpdate,
  onRegularHotelSetSearchPreferences,
} from '../search/actions/changeHotelSearch';
import { cleanOngoingHotelRequests } from '../search/actions/cleanOngoingHotelRequests';
import {
  areThereHotelFiltersApplied,
  resetHotelError,
  resetHotelResource,
} from '../search/actions/hotelResultsState';
import { searchHotel, updateHotelSearch } from '../search/actions/hotelSearchActions';
import { HotelResultsBody } from './HotelResultsBody';
import { HotelResultsListFooter } from './HotelResultsFooters';
import { HotelResultsListHeader } from './HotelResultsListHeader';
import { HotelResultsSkeleton } from './HotelResultsSkeleton';
import { PreferencesContextProvider } from './PreferencesContext';
import { HotelTrackingEventAction, useHotel1SDPNavCallback } from './useHotel1SDPNavCallback';
import { PaginationOffsetTypeValueMap, useHotelPagination } from './useHotelPagination';
import { useNoResultsCallback } from './useNoResultsCallback';
import { useResultCards } from './useResultCards';

const PAGE = PaginationOffsetTypeValueMap[HotelSearchType.Regular];

/** The hotels of the stored search. */
export function HotelResultsBodyContainer() {
  const searchPreferences = hotelStore((state) => state.searchPreferences);
  useCleanUpOnClose(() => {
    cleanOngoingHotelRequests();
    resetHotelResource();
  });
  useEffect(() => {
    if (searchPreferences) {
      onHotelSearchPreferencesUpdate(searchPreferences);
    }
  }, [searchPreferences]);
  return searchPreferences && <HotelResults searchPreferences={searchPreferences} />;
}

function HotelResults({ searchPreferences }: { searchPreferences: HotelSearchPreferences }) {
  const resource = hotelStore((state) => state.productsResource);
  const { pagination } = hotelStore((state) => state.searchOptions);
  const appSearchId = hotelStore((state) => state.trackingFields?.appSearchId);
  const searchId = hotelStore((state) => state.trackingFields?.searchId);
  const { products, partialProducts } = resource.data ?? {};
  const { destinationCity, rooms } = searchPreferences;
  const searchedHotelId = destinationCity?.hotelId;

  const cards = useResultCards(products, searchedHotelId, adaptHotelCardsFromHotelProducts);
  const { isFetchingMore, shouldShowListFooter, hasNextPageFailed, fetchNextPage } = useHotelPagination({
    pagination,
    offsetValue: PAGE,
    cardsLength: products?.length,
    isLoading: resource.isLoading,
    fetchNextPage: () =>
      void updateHotelSearch(searchPreferences, {
        pagination: { ...pagination, offset: pagination.offset + PAGE },
      }),
  });
  const onCardPress = useHotel1SDPNavCallback({
    hotelSearchPreferences: searchPreferences,
    products,
    travellers: rooms,
    appSearchId,
    searchId,
    hotelTrackingEventAction: HotelTrackingEventAction.CardHotel,
    searchedHotelId,
  });
  const onFavouritePress = useHotelFavouritePress({ hotels: products, searchPreferences, appSearchId });
  const noResults = useNoResultsCallback(areThereHotelFiltersApplied, () => {
    void updateHotelSearch(searchPreferences, { appliedFilters: {} });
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
        showFavourite={getFavouriteCityId(searchPreferences) !== 0}
        isFetchingMore={isFetchingMore}
        fetchNextPage={fetchNextPage}
        resetError={resetHotelError}
        loadingComponent={HotelResultsSkeleton}
        loadingComponentProps={{ hasChildren: true, partialHotelProducts: partialProducts }}
        listHeaderComponent={<HotelResultsListHeader pagination={pagination} />}
        listFooterComponent={
          <HotelResultsListFooter
            shouldShowSkeleton={shouldShowListFooter}
            onRetryPress={hasNextPageFailed ? fetchNextPage : undefined}
            testID="Hotel"
          />
        }
        testID="Hotel"
        onCardPress={onCardPress}
        onFavouritePress={onFavouritePress}
        onDatesUpdated={useDateChange(searchPreferences)}
        onErrorPress={() => void searchHotel(searchPreferences)}
      />
    </PreferencesContextProvider>
  );
}

/** Searches the other dates of a hotel that is sold out. */
const useDateChange = (searchPreferences: HotelSearchPreferences) =>
  useCallback(
    (departureDate: number, returnDate: number) =>
      onRegularHotelSetSearchPreferences({
        ...searchPreferences,
        vtSubSource: TrackingSubsources.HotelSearchByNameAlternatives,
        datesSelectionType: DatesSelectionType.Calendar,
        regularDates: { departureDate, returnDate },
      }),
    [searchPreferences],
  );
