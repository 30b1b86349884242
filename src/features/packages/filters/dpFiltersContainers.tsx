import { atomicAction } from '../../../core/di/atomicAction';
import { dpFiltersStore } from '../../../core/stores/dpFiltersStore';
import { FiltersActionContainer } from '../../hotels/filters/FiltersActionContainer';
import { FiltersListContainer } from '../../hotels/filters/FiltersListContainer';
import { type DpFiltersToDisplay, HotelDealsFiltersType } from '../../hotels/filters/filterVocabulary';
import type { AppliedFilters } from '../../hotels/hotelFilters';
import { clearError } from '../../hotels/search/liveSearch/clearError';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { cleanOngoingDpFiltersRequest } from '../search/cleanOngoingDpRequests';
import { updateDpFiltersSearch } from '../search/dpSearchActions';
import { dpTrackingHelper } from '../search/dpTrackingHelper';

type DpFiltersListContainerProps = {
  filtersToShow: readonly DpFiltersToDisplay[];
  searchPreferences?: DpSearchPreferences;
  currency?: string;
  /** Of the search that is filtered. */
  appSearchId?: string;
  showFilterCounters: boolean;
};

/** The error has been shown; the last count stays. */
const resetDpFiltersError = atomicAction(function resetDpFiltersError(): void {
  clearError(dpFiltersStore);
});

const DEALS = [HotelDealsFiltersType.FlashSales];

/** The filters of packages. The last choice is logged when they close, applied or not. */
export function DpFiltersListContainer({
  searchPreferences,
  appSearchId,
  ...props
}: DpFiltersListContainerProps) {
  return (
    <FiltersListContainer
      {...props}
      useFilters={dpFiltersStore}
      dealsToDisplay={DEALS}
      countResults={(appliedFilters) => {
        if (searchPreferences) {
          void updateDpFiltersSearch(searchPreferences, { appliedFilters }, appSearchId);
        }
      }}
      resetError={resetDpFiltersError}
      cleanUp={cleanOngoingDpFiltersRequest}
      onClose={(appliedFilters) => dpTrackingHelper.logAppliedFiltersAction(appliedFilters, appSearchId)}
    />
  );
}

type ActionProps = { applyFilters: (appliedFilters: AppliedFilters) => void };

export const DpFiltersActionContainer = ({ applyFilters }: ActionProps) => (
  <FiltersActionContainer useFilters={dpFiltersStore} applyFilters={applyFilters} />
);
