import type { UUIDGenerator } from '../../../../core/services/tools/uuidGenerator';
import type { userStore } from '../../../../core/stores/userStore';
import type { SearchKind, SearchResultsAndFiltersRepository } from './liveSearchKind';
import {
  type ResultList,
  type ResultListState,
  type ResultsTracking,
  startSearch,
  updateSearch,
} from './resultList';
import type { SearchRequestIds } from './searchRequestIds';

type View = ResultList<SearchKind>['view'];

type SearchesOf<K extends SearchKind> = Pick<ResultList<K>, 'getHotel'> & {
  /** Each view has searches of its own, which end no other's. */
  requestIds: Readonly<Record<View, SearchRequestIds>>;
  /** Every new search starts from these, whatever the one before was sorted and filtered by. */
  defaultOptions: K['options'];
  /** What analytics call a search that was changed in the results. */
  resultsSubSource: string;
};

type Store<K extends SearchKind> = ResultList<K>['store'];
type MapStore<K extends SearchKind> = Omit<Store<K>, 'getState'> & {
  getState(): ResultListState<K> & { searchPreferences?: K['preferences'] };
};

type GetSortConfiguration<K extends SearchKind> = () => { defaultSortValue: K['options']['sort'] };

/** The searches of hotels and of packages for their list, map and filters. What they work with comes first. */
export function createSearches<K extends SearchKind>({
  getHotel,
  requestIds,
  defaultOptions,
  resultsSubSource,
}: SearchesOf<K>) {
  type Search = SearchResultsAndFiltersRepository<K>;
  type Tracking = ResultsTracking<K['product']>;

  const getFirstOptions = (
    users: Pick<typeof userStore, 'getState'>,
    getSortConfiguration: GetSortConfiguration<K>,
  ): K['options'] => ({
    ...defaultOptions,
    sort: getSortConfiguration().defaultSortValue,
    isUserAuthorized: Boolean(users.getState().user.data),
  });

  const describe = (view: View, store: Store<K>, search: Search, tracking?: Tracking): ResultList<K> => ({
    store,
    search,
    tracking,
    requestIds: requestIds[view],
    getHotel,
    view,
  });

  const fromResults = (preferences: K['preferences']): K['preferences'] => ({
    ...preferences,
    vtSubSource: resultsSubSource,
  });

  return {
    getFirstOptions,

    /** Begins a search and shows its first page; the first hotels may show while it still runs. */
    searchList: (
      tracking: Tracking,
      store: Store<K>,
      users: Pick<typeof userStore, 'getState'>,
      getSortConfiguration: GetSortConfiguration<K>,
      search: Search,
      uuidGenerator: Pick<UUIDGenerator, 'generate'>,
      onPartialItems: (items: K['partialProduct'][]) => void,
      preferences: K['preferences'],
    ): Promise<void> =>
      startSearch(
        describe('list', store, search, tracking),
        preferences,
        getFirstOptions(users, getSortConfiguration),
        uuidGenerator.generate(),
        onPartialItems,
      ),

    /** Begins a search on the map, which then frames what was found. */
    searchMap: (
      tracking: Tracking,
      store: Store<K>,
      users: Pick<typeof userStore, 'getState'>,
      getSortConfiguration: GetSortConfiguration<K>,
      search: Search,
      uuidGenerator: Pick<UUIDGenerator, 'generate'>,
      preferences: K['preferences'],
    ): Promise<void> =>
      startSearch(
        describe('map', store, search, tracking),
        preferences,
        getFirstOptions(users, getSortConfiguration),
        uuidGenerator.generate(),
      ),

    /** Sorts, filters or pages the results. An offset above 0 adds the next page. */
    updateList(
      tracking: Tracking,
      store: Store<K>,
      search: Search,
      cleanUp: () => void,
      preferences: K['preferences'],
      changes: Partial<K['options']>,
    ): Promise<void> {
      cleanUp();
      return updateSearch(describe('list', store, search, tracking), fromResults(preferences), changes);
    },

    /** Searches the map's window, or with other filters. */
    async updateMap(
      tracking: Tracking,
      store: MapStore<K>,
      search: Search,
      cleanUp: () => void,
      changes: Partial<K['options']>,
    ): Promise<void> {
      const { searchPreferences } = store.getState();
      if (!searchPreferences) {
        throw new Error('The map has no search');
      }
      cleanUp();
      await updateSearch(describe('map', store, search, tracking), fromResults(searchPreferences), changes);
    },

    /** Counts what a choice of filters would leave. The id is that of the search that the filters belong to. */
    updateCount(
      store: Store<K>,
      search: Search,
      cleanUp: () => void,
      preferences: K['preferences'],
      changes: Partial<K['options']>,
      appSearchId?: string,
    ): Promise<void> {
      cleanUp();
      return updateSearch(describe('count', store, search), fromResults(preferences), changes, appSearchId);
    },
  };
}
