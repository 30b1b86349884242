import type { SearchKind } from '../hotels/search/liveSearch/liveSearchKind';
import type { ResultList, ResultListState } from '../hotels/search/liveSearch/resultList';
import type { SortConfiguration } from '../hotels/search/query/getDefaultSortConfiguration';
import type { SearchMask } from '../search/model/searchRecords';
import type { SearchLocationType } from '../search/model/searchVocabulary';

type OpenSearchState<K extends SearchKind> = ResultListState<K> & {
  searchPreferences?: Partial<K['preferences']>;
};

type OpenSearchStore<K extends SearchKind> = {
  <T>(selector: (state: OpenSearchState<K>) => T): T;
  getState(): OpenSearchState<K>;
  setState(state: Partial<ResultListState<K>>): void;
};

/**
 * A search for a theme or a country finds destinations; one of them then becomes a search for its hotels or packages.
 * This is what the open searches of hotels and packages differ in.
 */
export type OpenSearch<K extends SearchKind> = {
  productType: 'hotel' | 'dp';
  useStore: OpenSearchStore<K>;
  /** Before the first search the store knows only some of them. */
  isSearch: (preferences?: Partial<K['preferences']>) => preferences is K['preferences'];
  /** Every search gets it anew, with the services of that moment. */
  describeList: () => ResultList<K>;
  cleanOngoingRequests: () => void;
  defaultOptions: K['options'];
  getSortConfiguration: (destinationType?: SearchLocationType) => SortConfiguration<K['options']['sort']>;

  buildPreferences: (searchMask: SearchMask) => K['preferences'];
  sanitizePreferences: (preferences?: Partial<K['preferences']>) => SearchMask;
  setPreferences: (preferences: K['preferences']) => void;

  /** The results for one destination: their route, and the ways to them. */
  regularResultsRoute: string;
  setRegularPreferences: (preferences: K['preferences']) => void;
  replaceWithRegularResults: () => void;
  showRegularResults: (searchMask: SearchMask) => void;

  showFilters: (state: OpenSearchState<K>) => void;
  testIDs: { list: string; footer: string };
};
