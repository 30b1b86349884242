import { dpStore } from '../../../core/stores/dpStore';
import type { AppliedFilters } from '../../hotels/hotelFilters';
import { isDpSearch } from '../isDpSearch';
import { updateDpSearch } from '../search/dpSearchActions';

/** Applies filters to the package results, which start again from their first page. */
export function filterDpResults(appliedFilters: AppliedFilters): void {
  const { searchPreferences } = dpStore.getState();
  if (isDpSearch(searchPreferences)) {
    void updateDpSearch(searchPreferences, { appliedFilters });
  }
}
