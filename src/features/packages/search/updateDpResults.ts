import { dpStore } from '../../../core/stores/dpStore';
import type { DpSearchOptions } from '../../../core/stores/searchDefaults';
import { isDpSearch } from '../isDpSearch';
import { updateDpSearch } from './dpSearchActions';

/** Sorts or filters the package results, which start again from their first page. */
export function updateDpResults(changes: Partial<DpSearchOptions>): void {
  const { searchPreferences } = dpStore.getState();
  if (isDpSearch(searchPreferences)) {
    void updateDpSearch(searchPreferences, changes);
  }
}
