import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';

/** The way on from an empty list: without the filters, or back to the search. */
export function useNoResultsCallback(areFiltersApplied: () => boolean, resetFilters: () => void) {
  const areThereFiltersApplied = areFiltersApplied();
  return {
    areThereFiltersApplied,
    onNoResultsPress: () => {
      if (areThereFiltersApplied) {
        resetFilters();
      } else {
        diContainer.get(ServiceKeys.NavigationService).goBack();
      }
    },
  };
}
