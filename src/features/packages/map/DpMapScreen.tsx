import { useMemo } from 'react';
import { HotelMapContainer } from '../../hotels/map/HotelMapContainer';
import { HotelTrackingEventAction } from '../../hotels/results/useHotel1SDPNavCallback';
import { areThereHotelSelectedFilters } from '../../hotels/search/adapters/hasFilterValidValue';
import { DpMapSearchEditableHeaderContainer } from '../../search/header/DpMapSearchEditableHeaderContainer';
import { type DpMapState, dpMapStore } from '../dpMapStore';
import { useDp1SdpNavCallback } from '../results/useDp1SdpNavCallback';
import { adaptHotelCardsFromDpProducts } from '../search/adaptHotelCardsFromDpProducts';
import { cleanOngoingDpMapRequests } from '../search/cleanOngoingDpRequests';
import { searchDpMap, updateDpMapSearch } from '../search/dpSearchActions';
import { onDpMapSearchPreferencesUpdate, resetDpMapError, showDpMapFilters } from './dpMapActions';

/** The packages of a search on the map of their city. */
export default function DpMapScreen() {
  const { searchPreferences, mapBounds, ...state } = dpMapStore();
  return (
    <DpMapSearchEditableHeaderContainer>
      {searchPreferences && mapBounds && (
        <DpMap {...state} searchPreferences={searchPreferences} mapBounds={mapBounds} />
      )}
    </DpMapSearchEditableHeaderContainer>
  );
}

type DpMapProps = DpMapState & {
  searchPreferences: NonNullable<DpMapState['searchPreferences']>;
  mapBounds: NonNullable<DpMapState['mapBounds']>;
};

function DpMap({
  productsResource,
  searchPreferences,
  searchOptions,
  trackingFields,
  mapBounds,
}: DpMapProps) {
  const products = productsResource.data?.products;
  const searchedHotelId = searchPreferences.destinationCity?.hotelId;
  const cards = useMemo(
    () => adaptHotelCardsFromDpProducts(products, searchedHotelId),
    [products, searchedHotelId],
  );
  const onCardPress = useDp1SdpNavCallback({
    products,
    travellers: searchPreferences.rooms,
    appSearchId: trackingFields?.appSearchId,
    hotelTrackingEventAction: HotelTrackingEventAction.BoxMapHotelPin,
  });
  return (
    <HotelMapContainer
      resource={productsResource}
      searchPreferences={searchPreferences}
      cards={cards}
      bounds={mapBounds}
      areFiltersApplied={areThereHotelSelectedFilters(searchOptions.appliedFilters)}
      showFilters={showDpMapFilters}
      searchWindow={(visible) => void updateDpMapSearch({ mapOptions: { mapBounds: visible } })}
      searchAgain={(preferences) => void searchDpMap(preferences)}
      onSearchPreferencesUpdate={onDpMapSearchPreferencesUpdate}
      resetError={resetDpMapError}
      cleanUp={cleanOngoingDpMapRequests}
      onCardPress={onCardPress}
    />
  );
}
