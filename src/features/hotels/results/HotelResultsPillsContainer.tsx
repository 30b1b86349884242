import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { hotelStore } from '../../../core/stores/hotelStore';
import type { HotelSortValue } from '../../../core/stores/searchDefaults';
import { HotelFunnelNavigationHelper } from '../hotelFunnelNavigationHelper';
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

const { HOTEL_FILTERS_SCREEN_NAVIGATION_NAME, HOTEL_MAP_SCREEN_NAVIGATION_NAME } =
  HotelFunnelNavigationHelper;

/** Sort, filters and map of the hotel results. */
export function HotelResultsPillsContainer() {
  const resource = hotelStore((state) => state.productsResource);
  const searchOptions = hotelStore((state) => state.searchOptions);
  const destinationType = hotelStore((state) => state.searchPreferences?.destinationCity?.type);
  const sortValues = useMemo(
    () => getDefaultHotelSortConfiguration(destinationType).sortValues,
    [destinationType],
  );
  const isOpenable = useOpenableRoutes();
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
      onFiltersPress={isOpenable(HOTEL_FILTERS_SCREEN_NAVIGATION_NAME) ? openFilters : undefined}
      map={
        isOpenable(HOTEL_MAP_SCREEN_NAVIGATION_NAME)
          ? { isPossible: products.some(({ rate }) => !rate.flags.velaMaskHotel), onPress: openMap }
          : undefined
      }
      onShown={preloadFiltersAndMap}
    />
  );
}

/** A pill whose screen doesn't exist would lead nowhere. */
function useOpenableRoutes() {
  const { routeNames } = useNavigation().getState() ?? { routeNames: [] };
  return (name: string) => (routeNames as readonly string[]).includes(name);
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
