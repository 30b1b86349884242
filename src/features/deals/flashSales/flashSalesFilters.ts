import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { Resource } from '../../../core/resource';
import { type FlashSalesState, flashSalesStore } from '../../../core/stores/flashSalesStore';
import { FlashSalesNavigationHelper } from '../../../navigation/helpers/flashSalesNavigationHelper';
import { DpFiltersToDisplay, RegularDpFiltersToDisplay } from '../../hotels/filters/filterVocabulary';
import type { AppliedFilters } from '../../hotels/hotelFilters';
import { areThereHotelSelectedFilters } from '../../hotels/search/adapters/hasFilterValidValue';
import { adaptFlashSalesDestination } from '../../packages/search/dealsQueryParameters';
import type { SetInitialDpFiltersState } from '../../packages/search/dpStateSetters';
import type { DpSearchPreferences, SearchLocation } from '../../search/model/searchRecords';
import { SearchLocationType } from '../../search/model/searchVocabulary';
import { updateFlashSales } from './flashSalesSearch';

type Store = Pick<typeof flashSalesStore, 'getState'>;

/** All of them are deals: that choice isn't offered. */
export const FlashSalesFiltersToDisplay = RegularDpFiltersToDisplay.filter(
  (section) => section !== DpFiltersToDisplay.Deals,
);

/** Filters beside the one that makes them flash sales. */
export const areThereFlashSalesFiltersApplied = atomicAction(function areThereFlashSalesFiltersApplied(
  store: Store = flashSalesStore,
): boolean {
  const { flashSales: _, ...chosen } = store.getState().searchOptions.appliedFilters;
  return areThereHotelSelectedFilters(chosen);
}, false);

const nowhere: SearchLocation = {
  displayTitle: '',
  displaySubtitle: '',
  name: '',
  code: '',
  city: '',
  country: '',
  type: SearchLocationType.HotelCity,
  children: [],
};

/** The packages' own count of results, led to the flash sales. */
export const getSearchMaskForFilters = atomicAction(function getSearchMaskForFilters(
  preferences: DpSearchPreferences,
  adaptDestination: () => string = adaptFlashSalesDestination,
): DpSearchPreferences {
  const { destinationCity = nowhere } = preferences;
  return { ...preferences, destinationCity: { ...destinationCity, code: adaptDestination() } };
});

/** Opens the filters with what the list holds. */
export const showFlashSalesFilters: (
  state: Pick<FlashSalesState, 'items' | 'searchOptions' | 'availableFilters'>,
) => void = withDependencies(
  atomicAction(function showFlashSalesFilters(
    setInitialState: SetInitialDpFiltersState,
    {
      items,
      searchOptions,
      availableFilters,
    }: Pick<FlashSalesState, 'items' | 'searchOptions' | 'availableFilters'>,
  ): void {
    const products = items.data?.products ?? null;
    setInitialState(new Resource({ products }), searchOptions, availableFilters);
    FlashSalesNavigationHelper.navigateToFiltersScreen();
  }),
  ServiceKeys.SetInitialDpFiltersState,
);

/** Replaces all filters and starts again from the first page. */
export function applyFlashSalesFilters(appliedFilters: AppliedFilters): void {
  void updateFlashSales({
    ...flashSalesStore.getState().searchOptions,
    pagination: { offset: 0, totalNumberOfResults: 0 },
    appliedFilters,
  });
}
