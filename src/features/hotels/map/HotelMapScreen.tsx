import { type PropsWithChildren, useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getFavouriteCityId } from '../../favourites/favouriteCity';
import { useHotelFavouritePress } from '../../favourites/useHotelFavouritePress';
import { SearchEditableHeader } from '../../search/header/SearchEditableHeader';
import { useSearchOfResults } from '../../search/header/useSearchOfResults';
import { buildSearchPreferences } from '../../search/model/buildSearchPreferences';
import { getSanitizedHotelSearchPreferences } from '../../search/model/getSanitizedHotelSearchPreferences';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { adaptHotelCardsFromHotelProducts } from '../cards/adaptHotelCardsFromHotelProducts';
import { HotelTrackingEventAction, useHotel1SDPNavCallback } from '../results/useHotel1SDPNavCallback';
import {
  onHotelMapSearchPreferencesUpdate,
  onHotelMapSetSearchPreferences,
} from '../search/actions/changeHotelSearch';
import { cleanOngoingHotelMapRequests } from '../search/actions/cleanOngoingHotelRequests';
import { resetHotelMapError } from '../search/actions/hotelResultsState';
import { searchHotelMap, updateHotelMapSearch } from '../search/actions/hotelSearchActions';
import { showHotelMapFilters } from '../search/actions/showHotelFilters';
import { areThereHotelSelectedFilters } from '../search/adapters/hasFilterValidValue';
import { type HotelMapState, hotelMapStore } from '../search/hotelMapStore';
import { HotelMapContainer } from './HotelMapContainer';

export default function HotelMapScreen() {
  const { searchPreferences, mapBounds, ...state } = hotelMapStore();
  return (
    <HotelMapSearchEditableHeaderContainer>
      {searchPreferences && mapBounds && (
        <HotelMap {...state} searchPreferences={searchPreferences} mapBounds={mapBounds} />
      )}
    </HotelMapSearchEditableHeaderContainer>
  );
}

type HotelMapProps = HotelMapState &
  Required<Pick<HotelMapState, 'mapBounds'>> & {
    searchPreferences: NonNullable<HotelMapState['searchPreferences']>;
  };

function HotelMap({
  productsResource,
  searchPreferences,
  searchOptions,
  trackingFields,
  mapBounds,
}: HotelMapProps) {
  const products = productsResource.data?.products;
  const { destinationCity, rooms } = searchPreferences;
  const cards = useMemo(
    () => adaptHotelCardsFromHotelProducts(products, destinationCity?.hotelId),
    [products, destinationCity?.hotelId],
  );
  const onCardPress = useHotel1SDPNavCallback({
    hotelSearchPreferences: searchPreferences,
    products,
    travellers: rooms,
    appSearchId: trackingFields?.appSearchId,
    searchId: trackingFields?.searchId,
    hotelTrackingEventAction: HotelTrackingEventAction.BoxMapHotelPin,
  });
  const onFavouritePress = useHotelFavouritePress({
    hotels: products,
    searchPreferences,
    appSearchId: trackingFields?.appSearchId,
    toastBottom: useSafeAreaInsets().bottom + ABOVE_CARD,
  });
  return (
    <HotelMapContainer
      resource={productsResource}
      searchPreferences={searchPreferences}
      cards={cards}
      bounds={mapBounds}
      areFiltersApplied={areThereHotelSelectedFilters(searchOptions.appliedFilters)}
      showFavourite={getFavouriteCityId(searchPreferences) !== 0}
      showFilters={showHotelMapFilters}
      searchWindow={(visible) => void updateHotelMapSearch({ mapOptions: { mapBounds: visible } })}
      searchAgain={(preferences) => void searchHotelMap(preferences)}
      onSearchPreferencesUpdate={onHotelMapSearchPreferencesUpdate}
      resetError={resetHotelMapError}
      cleanUp={cleanOngoingHotelMapRequests}
      onCardPress={onCardPress}
      onFavouritePress={onFavouritePress}
    />
  );
}

/** The toast of a heart would hide the hotel that it is about. */
const ABOVE_CARD = 208;

/** The header of the map, which is its child. */
function HotelMapSearchEditableHeaderContainer({ children }: PropsWithChildren) {
  return (
    <SearchEditableHeader
      {...useSearchOfResults(hotelMapStore, getSanitizedHotelSearchPreferences)}
      productType={SearchProductType.hotel}
      setSearchMask={(changed) =>
        onHotelMapSetSearchPreferences(buildSearchPreferences(SearchProductType.hotel, changed))
      }
    >
      {children}
    </SearchEditableHeader>
  );
}
