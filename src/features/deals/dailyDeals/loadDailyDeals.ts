import { dailyDealsStore } from '../../../core/stores/dailyDealsStore';
import { searchDailyDealsForDp } from './searchDailyDealsForDp';

/** While deals load, this does nothing: a departure that is chosen meanwhile is loaded after them. */
export async function loadDailyDeals(
  search: () => Promise<void> = searchDailyDealsForDp,
  store: Pick<typeof dailyDealsStore, 'getState'> = dailyDealsStore,
): Promise<void> {
  if (store.getState().dailyDeals.isLoading) {
    return;
  }
  const { origin } = store.getState();
  await search();
  if (store.getState().origin !== origin) {
    await loadDailyDeals(search, store);
  }
}
