import type { AppliedFilters } from '../hotels/hotelFilters';
import type { SearchKind } from '../hotels/search/liveSearch/liveSearchKind';
import type { OpenSearch } from './openSearch';
import { updateOpenSearch } from './openSearchActions';

/** What the filters need of the search below them. Applied, they start its list again from the first page. */
export function useOpenSearchFilters<K extends SearchKind>(openSearch: OpenSearch<K>) {
  const { useStore, isSearch } = openSearch;
  const stored = useStore((state) => state.searchPreferences);
  const searchPreferences = isSearch(stored) ? stored : undefined;
  return {
    searchPreferences,
    appSearchId: useStore((state) => state.trackingFields?.appSearchId),
    applyFilters: (appliedFilters: AppliedFilters) => {
      if (searchPreferences) {
        void updateOpenSearch(openSearch, searchPreferences, { appliedFilters });
      }
    },
  };
}
