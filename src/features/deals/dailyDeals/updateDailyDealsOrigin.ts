import { atomicAction } from '../../../core/di/atomicAction';
import { dailyDealsStore } from '../../../core/stores/dailyDealsStore';
import type { SearchLocation } from '../../search/model/searchRecords';
import { originDefaultRepository } from './originDefaultRepository';

/** Without a location the default is stored, unless the traveller has chosen one before. */
export const updateDailyDealsOrigin = atomicAction(function updateDailyDealsOrigin(
  location?: SearchLocation,
  store: Pick<typeof dailyDealsStore, 'getState' | 'setState'> = dailyDealsStore,
  getDefaultOrigin: () => SearchLocation = originDefaultRepository,
): void {
  if (location) {
    // A new record each time: the same departure chosen again loads again.
    store.setState({ origin: { ...location } });
  } else if (!store.getState().origin) {
    store.setState({ origin: getDefaultOrigin() });
  }
});
