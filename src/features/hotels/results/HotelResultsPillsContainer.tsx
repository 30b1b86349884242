import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { hotelStore } from '../../../core/stores/hotelStore';
import type { HotelSortValue } from '../../../core/stores/searchDefaults';
import { linkOpener } from '../../../platform/linkOpener';
import { ActionPillsList } from '../../../ui/components/actions/ActionPillsList';
import { getActionPill, HotelActionPillType } from '../../../ui/components/actions/getActionPill';
import { HotelFunnelNavigationHelper } from '../hotelFunnelNavigationHelper';
import { preloadFiltersAndMap } from '../hotelFunnelScreens';
import { mapsTrackingHelper } from '../map/mapsTrackingHelper';
import { updateHotelSearch } from '../search/actions/hotelSearchActions';
import { showRegularHotelFilters } from '../search/actions/showHotelFilters';
import { showHotelMap } from '../search/actions/showHotelMap';
import { areThereHotelSelectedFilters } from '../search/adapters/hasFilterValidValue';
import { getDefaultHotelSortConfiguration } from '../search/query/getDefaultSortConfiguration';
import { hotelTrackingHelper } from '../search/tracking/hotelTrackingHelper';
import { getRankingCriteriaUrl } from './getRankingCriteriaUrl';
import { HotelSortModal } from './SortModal';

/** The sheet is on its way out by then, and the new list doesn't disturb it. */
const SORT_DELAY = 250;

/** Sort, filters and map of the hotel results. */
export function HotelResultsPillsContainer() {
  const resource = hotelStore((state) => state.productsResource);
  const searchOptions = hotelStore((state) => state.searchOptions);
  const destinationType = hotelStore((state) => state.searchPreferences?.destinationCity?.type);
  const [isSortModalOpen, setIsSortModalOpen] = useState(false);
  const sortValues = useMemo(
    () => getDefaultHotelSortConfiguration(destinationType).sortValues,
    [destinationType],
  );
  const [rankingCriteriaUrl] = useState(() => getRankingCriteriaUrl());
  const isOpenable = useOpenableRoutes();

  const { isLoading } = resource;
  const products = resource.data?.products ?? [];
  const areFiltersApplied = areThereHotelSelectedFilters(searchOptions.appliedFilters);
  const isMapPossible = products.some(({ rate }) => !rate.flags.velaMaskHotel);
  const isHidden = products.length === 0 && (resource.hasError() || !areFiltersApplied);

  useEffect(() => {
    if (!isHidden) {
      void preloadFiltersAndMap();
    }
  }, [isHidden]);

  const pills = [
    getActionPill(HotelActionPillType.Sort, searchOptions.sort !== sortValues[0], isLoading, () =>
      setIsSortModalOpen(true),
    ),
    isOpenable(HotelFunnelNavigationHelper.HOTEL_FILTERS_SCREEN_NAVIGATION_NAME) &&
      getActionPill(HotelActionPillType.Filter, areFiltersApplied, isLoading, openFilters),
    isOpenable(HotelFunnelNavigationHelper.HOTEL_MAP_SCREEN_NAVIGATION_NAME) &&
      getActionPill(HotelActionPillType.Map, false, isLoading || !isMapPossible, openMap),
  ].filter((pill) => pill !== false);
  return (
    <>
      {!isHidden && <ActionPillsList actionPills={pills} />}
      <HotelSortModal
        values={sortValues}
        selectedItem={searchOptions.sort}
        isVisible={isSortModalOpen}
        isRankingCriteriaVisible={Boolean(rankingCriteriaUrl)}
        onItemPress={(sort) => {
          setIsSortModalOpen(false);
          setTimeout(() => sortBy(sort), SORT_DELAY);
        }}
        onActionPress={() => {
          if (rankingCriteriaUrl) {
            void linkOpener.open(rankingCriteriaUrl);
          }
        }}
        onDismiss={() => setIsSortModalOpen(false)}
      />
    </>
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
