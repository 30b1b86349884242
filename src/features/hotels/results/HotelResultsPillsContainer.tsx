import { useMemo } from 'react';
import { hotelStore } from '../../../core/stores/hotelStore';
import type { HotelSortValue } from '../../../core/stores/searchDefaults';
import { preloadFiltersAndMap } from '../hotelFunnelScreens';
import { mapsTrackingHelper } from '../map/mapsTrackingHelper';
import { updateHotelSearch } from '../search/actions/hotelSearchActions';
import { showRegularHotelFilters } from '../search/actions/showHotelFilters';
import { showHotelMap } from '../search/actions/showHotelMap';
import { areThereHotelSelectedFilters } from '../search/adapters/hasFilterValidValue';
import { getDefaultHotelSortConfiguration } from '../search/query/getDefaultSortConfiguration';
import { hotelTrackingHelper } from '../search/tracking/hotelTrackingHelper';
import { ResultsPills } from './ResultsPills';
import { HotelSortModal } from './SortModal';

/** Sort, filters and map of the hotel results. */
export function HotelResultsPillsContainer() {
  const resource = hotelStore((state) => state.productsResource);
  const searchOptions = hotelStore((state) => state.searchOptions);
  const destinationType = hotelStore((state) => state.searchPreferences?.destinationCity?.type);
  const sortValues = useMemo(
    () => getDefaultHotelSortConfiguration(destinationType).sortValues,
    [destinationType],
  );
  const products = resource.data?.products ?? [];
  return (
    <ResultsPills
      resource={resource}
      productsLength={products.length}
      sort={searchOptions.sort}
      sortValues={sortValues}
      sortModal={HotelSortModal}
      areFiltersApplied={areThereHotelSelectedFilters(searchOptions.appliedFilters)}
      onSort={sortBy}
      onFiltersPress={openFilters}
      map={{ isPossible: products.some(({ rate }) => !rate.flags.velaMaskHotel), onPress: openMap }}
      onShown={preloadFiltersAndMap}
    />
  );
}

function sortBy(sort: HotelSortValue): void {
  const { searchPreferences, trackingFields } = hotelStore.getState();
  if (searchPreferences) {
    hotelTrackingHelper.logSortAction(sort, trackingFields?.appSearchId);
    void updateHotelSearch(searchPreferences, { sort });
  }
}

function openFilters(): void {
  const { productsResource, searchOptions, availableFilters } = hotelStore.getState();
  showRegularHotelFilters(productsResource, searchOptions, availableFilters);
}

function openMap(): void {
  mapsTrackingHelper.logOpenMap();
  showHotelMap(hotelStore.getState());
}
