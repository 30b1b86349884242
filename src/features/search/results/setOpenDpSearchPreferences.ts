import { atomicAction } from '../../../core/di/atomicAction';
import { dpOpenSearchStore } from '../../../core/stores/dpOpenSearchStore';
import { keepDestination } from '../model/keepDestination';
import type { DpSearchPreferences } from '../model/searchRecords';

/** Stores an open package search; with the switch on, it keeps the destination and sub-source that it has. */
export const setOpenDpSearchPreferences = atomicAction(function setOpenDpSearchPreferences(
  searchPreferences: DpSearchPreferences,
  shouldKeepDestination = false,
  store: Pick<typeof dpOpenSearchStore, 'getState' | 'setState'> = dpOpenSearchStore,
): void {
  const changed = shouldKeepDestination
    ? keepDestination(store.getState().searchPreferences, searchPreferences)
    : searchPreferences;
  if (changed) {
    store.setState({ searchPreferences: changed });
  }
});
