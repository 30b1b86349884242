import { useEffect } from 'react';
import { dpStore } from '../../../core/stores/dpStore';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { useCleanUpOnClose } from '../../../navigation/useCleanUpOnClose';
import { SearchResultsBody } from '../../hotels/results/SearchResultsBody';
import { HotelTrackingEventAction } from '../../hotels/results/useHotel1SDPNavCallback';
import { useResultCards } from '../../hotels/results/useResultCards';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { DatesSelectionType } from '../../search/model/searchVocabulary';
import { isDpSearch } from '../isDpSearch';
import { onRegularDpSetSearchPreferences } from '../onRegularDpSetSearchPreferences';
import { adaptHotelCardsFromDpProducts } from '../search/adaptHotelCardsFromDpProducts';
import { cleanOngoingDpRequests } from '../search/cleanOngoingDpRequests';
import { searchDp, updateDpSearch } from '../search/dpSearchActions';
import { DpResultsListHeader } from './DpResultsListHeader';
import { DpResultsSkeleton } from './DpResultsSkeleton';
import {
  areThereDpFiltersApplied,
  onDpSearchPreferencesUpdate,
  resetDpError,
  resetDpResource,
} from './dpResultsActions';
import { useDp1SdpNavCallback } from './useDp1SdpNavCallback';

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
  const { origin, destinationCity, rooms, datesSelectionType } = searchPreferences;
  const searchedHotelId = destinationCity?.hotelId;

  const onCardPress = useDp1SdpNavCallback({
    products,
    travellers: rooms,
    appSearchId,
    hotelTrackingEventAction: HotelTrackingEventAction.CardHotel,
    searchedHotelId,
  });
  return (
    <SearchResultsBody
      resource={resource}
      pagination={pagination}
      searchPreferences={searchPreferences}
      cards={useResultCards(products, searchedHotelId, adaptHotelCardsFromDpProducts)}
      searchAgain={searchDp}
      updateSearch={updateDpSearch}
      areThereFiltersApplied={areThereDpFiltersApplied}
      setSearchPreferences={onRegularDpSetSearchPreferences}
      alternativesSubSource={TrackingSubsources.DpSearchByNameAlternatives}
      resetError={resetDpError}
      loadingComponent={DpResultsSkeleton}
      loadingComponentProps={{
        hasChildren: true,
        partialDpProducts: partialProducts,
        showFlightHeaderSection: datesSelectionType === DatesSelectionType.Calendar,
      }}
      listHeaderComponent={
        <DpResultsListHeader
          pagination={pagination}
          flight={products?.[0]?.transport}
          locations={[origin, destinationCity]}
        />
      }
      testID="Dp"
      onCardPress={onCardPress}
    />
  );
}
