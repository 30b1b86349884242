import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { dpFiltersStore } from '../../../core/stores/dpFiltersStore';
import type { DpSearchOptions } from '../../../core/stores/searchDefaults';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import type { CleanOngoingRequests } from '../../hotels/search/actions/cleanOngoingHotelRequests';
import { clearError } from '../../hotels/search/liveSearch/clearError';
import { updateSearch } from '../../hotels/search/liveSearch/resultList';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { getHotel } from '../search/dpProductRules';
import { DpSearchAndFiltersRequestIdType, DpSearchAndFiltersRequestIdTypeMap } from '../search/dpRequestIds';
import type { DpSearchResultsAndFiltersRepository } from '../search/packageLiveSearch';

export type UpdateDpFiltersSearch = (
  searchPreferences: DpSearchPreferences,
  changes: Partial<DpSearchOptions>,
  appSearchId?: string,
) => Promise<void>;

/** Counts what a choice of filters would leave. The id is that of the search that the filters belong to. */
export const updateDpFiltersSearch: UpdateDpFiltersSearch = withDependencies(
  atomicAction(function updateDpFiltersSearch(
    store: Pick<typeof dpFiltersStore, 'getState' | 'setState'>,
    search: DpSearchResultsAndFiltersRepository,
    cleanUp: CleanOngoingRequests,
    searchPreferences: DpSearchPreferences,
    changes: Partial<DpSearchOptions>,
    appSearchId?: string,
  ) {
    cleanUp();
    return updateSearch(
      {
        store,
        search,
        requestIds: DpSearchAndFiltersRequestIdTypeMap[DpSearchAndFiltersRequestIdType.Filters],
        getHotel,
        view: 'count',
      },
      { ...searchPreferences, vtSubSource: TrackingSubsources.DPSearchResults },
      changes,
      appSearchId,
    );
  }),
  ServiceKeys.DpFiltersStore,
  ServiceKeys.DpSearchResultsAndFiltersRepository,
  ServiceKeys.CleanOngoingDpFiltersRequest,
);

/** The error has been shown; the last count stays. */
export const resetDpFiltersError = atomicAction(function resetDpFiltersError(): void {
  clearError(dpFiltersStore);
});
