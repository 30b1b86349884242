import { useMemo } from 'react';
import { dpStore } from '../../../core/stores/dpStore';
import type { DpSortValue } from '../../../core/stores/searchDefaults';
import { mapsTrackingHelper } from '../../hotels/map/mapsTrackingHelper';
import { ResultsPills } from '../../hotels/results/ResultsPills';
import { areThereHotelSelectedFilters } from '../../hotels/search/adapters/hasFilterValidValue';
import { getDefaultDpSortConfiguration } from '../../hotels/search/query/getDefaultSortConfiguration';
import { preloadDpFiltersAndMap } from '../dpFunnelScreens';
import { showDpMap } from '../map/dpMapActions';
import { updateDpResults } from '../search/updateDpResults';
import { DpSortModal } from './DpSortModal';
import { showRegularDpFilters } from './showRegularDpFilters';

/** Sort, filters and map of the package results. */
export function DpResultsPillsContainer() {
  const resource = dpStore((state) => state.productsResource);
  const { sort, appliedFilters } = dpStore((state) => state.searchOptions);
  const destinationType = dpStore((state) => state.searchPreferences.destinationCity?.type);
  const sortValues = useMemo(
    () => getDefaultDpSortConfiguration(destinationType).sortValues,
    [destinationType],
  );
  const products = resource.data?.products ?? [];
  return (
    <ResultsPills
      resource={resource}
      productsLength={products.length}
      sort={sort}
      sortValues={sortValues}
      sortModal={DpSortModal}
      areFiltersApplied={areThereHotelSelectedFilters(appliedFilters)}
      onSort={sortBy}
      onFiltersPress={openFilters}
      map={{
        isPossible: products.some(({ hotel }) => !hotel.rate.flags.velaMaskHotel),
        onPress: openMap,
      }}
      onShown={preloadDpFiltersAndMap}
    />
  );
}

const sortBy = (sort: DpSortValue) => updateDpResults({ sort });

function openFilters(): void {
  const { productsResource, searchOptions, availableFilters } = dpStore.getState();
  showRegularDpFilters(productsResource, searchOptions, availableFilters);
}

function openMap(): void {
  mapsTrackingHelper.logOpenMap();
  showDpMap(dpStore.getState());
}
