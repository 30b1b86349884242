import { atomicAction } from '../../../core/di/atomicAction';
import { dpOpenSearchStore } from '../../../core/stores/dpOpenSearchStore';
import { changeOpenSearch } from '../model/changeOpenSearch';
import type { DpSearchPreferences } from '../model/searchRecords';

export const setOpenDpSearchPreferences = atomicAction(function setOpenDpSearchPreferences(
  searchPreferences: DpSearchPreferences,
  shouldKeepDestination: boolean = false,
  store: Pick<typeof dpOpenSearchStore, 'getState' | 'setState'> = dpOpenSearchStore,
): void {
  changeOpenSearch(store, searchPreferences, shouldKeepDestination);
});
