import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { Resource } from '../../../core/resource';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';
import type { DpSortValue } from '../../../core/stores/searchDefaults';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ResultsPills } from '../../hotels/results/ResultsPills';
import { getDefaultHotelSortConfiguration } from '../../hotels/search/query/getDefaultSortConfiguration';
import type { DpProducts } from '../../packages/dpProduct';
import { DpSortModal } from '../../packages/results/DpSortModal';
import { dpTrackingHelper } from '../../packages/search/dpTrackingHelper';
import { areThereFlashSalesFiltersApplied, showFlashSalesFilters } from './flashSalesFilters';
import { preloadFlashSalesFilters } from './flashSalesScreens';
import { updateFlashSales } from './flashSalesSearch';

const SORT_DELAY = 200;

/** Filters that emptied the list can always be changed; otherwise there must be something to sort. */
export const hideFlashSalesActionPillsUsing = (
  items?: Resource<DpProducts>,
  areFiltersApplied: () => boolean = areThereFlashSalesFiltersApplied,
): boolean => !areFiltersApplied() && !items?.data?.products?.length;

/** Sort and filters of the deals. */
export function FlashSalesActionPillsContainer() {
  const items = flashSalesStore((state) => state.items);
  const { sort } = flashSalesStore((state) => state.searchOptions);
  const { sortValues } = useMemo(() => getDefaultHotelSortConfiguration(), []);
  return (
    <ResultsPills
      resource={items}
      productsLength={items.data?.products?.length ?? 0}
      isHidden={hideFlashSalesActionPillsUsing(items)}
      sort={sort}
      sortValues={sortValues}
      sortModal={DpSortModal}
      areFiltersApplied={areThereFlashSalesFiltersApplied()}
      onSort={sortBy}
      sortDelay={SORT_DELAY}
      onFiltersPress={() => showFlashSalesFilters(flashSalesStore.getState())}
      onShown={preloadFlashSalesFilters}
      style={styles.pills}
    />
  );
}

function sortBy(sort: DpSortValue): void {
  dpTrackingHelper.logSortAction(sort, flashSalesStore.getState().trackingFields?.appSearchId);
  void updateFlashSales({ sort });
}

const styles = StyleSheet.create({
  // The tabs below it already keep clear of the system's buttons.
  pills: { bottom: LayoutDimensions.spacing6x },
});
