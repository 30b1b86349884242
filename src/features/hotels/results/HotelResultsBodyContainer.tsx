import { useEffect } from 'react';
import { hotelStore } from '../../../core/stores/hotelStore';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { useCleanUpOnClose } from '../../../navigation/useCleanUpOnClose';
import { getFavouriteCityId } from '../../favourites/favouriteCity';
import { useHotelFavouritePress } from '../../favourites/useHotelFavouritePress';
import type { HotelSearchPreferences } from '../../search/model/searchRecords';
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
import { HotelResultsListHeader } from './HotelResultsListHeader';
import { HotelResultsSkeleton } from './HotelResultsSkeleton';
import { SearchResultsBody } from './SearchResultsBody';
import { HotelTrackingEventAction, useHotel1SDPNavCallback } from './useHotel1SDPNavCallback';
import { useResultCards } from './useResultCards';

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
  const searchedHotelId = searchPreferences.destinationCity?.hotelId;

  const onCardPress = useHotel1SDPNavCallback({
    hotelSearchPreferences: searchPreferences,
    products,
    travellers: searchPreferences.rooms,
    appSearchId,
    searchId,
    hotelTrackingEventAction: HotelTrackingEventAction.CardHotel,
    searchedHotelId,
  });
  return (
    <SearchResultsBody
      resource={resource}
      pagination={pagination}
      searchPreferences={searchPreferences}
      cards={useResultCards(products, searchedHotelId, adaptHotelCardsFromHotelProducts)}
      searchAgain={searchHotel}
      updateSearch={updateHotelSearch}
      areThereFiltersApplied={areThereHotelFiltersApplied}
      setSearchPreferences={onRegularHotelSetSearchPreferences}
      alternativesSubSource={TrackingSubsources.HotelSearchByNameAlternatives}
      resetError={resetHotelError}
      loadingComponent={HotelResultsSkeleton}
      loadingComponentProps={{ hasChildren: true, partialHotelProducts: partialProducts }}
      listHeaderComponent={<HotelResultsListHeader pagination={pagination} />}
      showFavourite={getFavouriteCityId(searchPreferences) !== 0}
      testID="Hotel"
      onCardPress={onCardPress}
      onFavouritePress={useHotelFavouritePress({ hotels: products, searchPreferences, appSearchId })}
    />
  );
}
