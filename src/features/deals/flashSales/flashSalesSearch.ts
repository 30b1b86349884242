import { atomicAction, handleActionError } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { isRecord } from '../../../core/isRecord';
import type { UUIDGenerator } from '../../../core/services/tools/uuidGenerator';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';
import type { DpSearchOptions } from '../../../core/stores/searchDefaults';
import type { userStore } from '../../../core/stores/userStore';
import type { CleanOngoingRequests } from '../../hotels/search/actions/cleanOngoingHotelRequests';
import { type ResultList, startSearch, updateSearch } from '../../hotels/search/liveSearch/resultList';
import type { GetDefaultDpSortConfiguration } from '../../hotels/search/query/getDefaultSortConfiguration';
import { getHotel } from '../../packages/search/dpProductRules';
import { FlashSalesSearchAndFiltersRequestIds } from '../../packages/search/dpRequestIds';
import { getFirstDpOptions } from '../../packages/search/dpSearchActions';
import type { DpTrackingHelper } from '../../packages/search/dpTrackingHelper';
import type {
  DpSearchKind,
  DpSearchResultsAndFiltersRepository,
} from '../../packages/search/packageLiveSearch';
import { isFlashSalesSearch } from './flashSalesPreferences';

type Store = Pick<typeof flashSalesStore, 'getState' | 'setState'>;
type Tracking = Pick<DpTrackingHelper, 'logResultsShown' | 'logPageShown'>;

const describeList = (
  actionName: string,
  store: Store,
  search: DpSearchResultsAndFiltersRepository,
  tracking: Tracking,
): ResultList<DpSearchKind> => ({
  store: {
    getState: () => {
      const { items, ...state } = store.getState();
      return { ...state, productsResource: items };
    },
    setState: ({ productsResource, ...state }) =>
      store.setState(productsResource ? { ...state, items: productsResource } : state),
  },
  search,
  tracking: {
    logPageShown: (failure) => {
      tracking.logPageShown(failure);
      // The list keeps the failure, so the action itself doesn't fail. What isn't the network's is for us to mend.
      handleActionError(failure, actionName, {}, isRecord(failure) ? failure.errorType : undefined);
    },
    // All pages so far, not the latest one alone.
    logResultsShown: (_page, appSearchId, searchedHotelId) =>
      tracking.logResultsShown(store.getState().items.data?.products ?? [], appSearchId, searchedHotelId),
  },
  tracksFailedUpdates: true,
  requestIds: FlashSalesSearchAndFiltersRequestIds,
  getHotel,
  view: 'list',
});

/** The deals for the stored preferences, from their first page. Sort and filters begin anew. */
export const _searchFlashSales = async function searchFlashSales(
  store: Store,
  user: Pick<typeof userStore, 'getState'>,
  getSortConfiguration: GetDefaultDpSortConfiguration,
  search: DpSearchResultsAndFiltersRepository,
  tracking: Tracking,
  uuidGenerator: Pick<UUIDGenerator, 'generate'>,
): Promise<void> {
  const { preferences } = store.getState();
  if (isFlashSalesSearch(preferences)) {
    await startSearch(
      describeList('searchFlashSales', store, search, tracking),
      preferences,
      { ...getFirstDpOptions(user, getSortConfiguration), appliedFilters: { flashSales: true } },
      uuidGenerator.generate(),
    );
  }
};

export const searchFlashSales: () => Promise<void> = withDependencies(
  atomicAction(_searchFlashSales),
  ServiceKeys.FlashSalesStore,
  ServiceKeys.UserStore,
  ServiceKeys.GetDefaultDpSortConfiguration,
  ServiceKeys.FlashSalesSearchResultsAndFiltersRepository,
  ServiceKeys.DpTrackingHelper,
  ServiceKeys.UUIDGenerator,
);

/** Sorts, filters or pages the deals. An offset above 0 adds the next page. */
export const _updateFlashSales = async function updateFlashSales(
  store: Store,
  tracking: Tracking,
  search: DpSearchResultsAndFiltersRepository,
  cleanUp: CleanOngoingRequests,
  changes: Partial<DpSearchOptions>,
): Promise<void> {
  const { preferences, searchOptions } = store.getState();
  if (isFlashSalesSearch(preferences)) {
    cleanUp();
    const appliedFilters = { ...(changes.appliedFilters ?? searchOptions.appliedFilters), flashSales: true };
    const list = describeList('updateFlashSales', store, search, tracking);
    await updateSearch(list, preferences, { ...changes, appliedFilters });
  }
};

export const updateFlashSales: (changes: Partial<DpSearchOptions>) => Promise<void> = withDependencies(
  atomicAction(_updateFlashSales),
  ServiceKeys.FlashSalesStore,
  ServiceKeys.DpTrackingHelper,
  ServiceKeys.FlashSalesSearchResultsAndFiltersRepository,
  ServiceKeys.CleanOngoingFlashSalesRequests,
);

/** The error has been shown; the deals stay. */
export const resetFlashSalesError = atomicAction(function resetFlashSalesError(
  store: Store = flashSalesStore,
): void {
  const { items } = store.getState();
  if (items.hasError()) {
    store.setState({ items: items.failure(null) });
  }
});
