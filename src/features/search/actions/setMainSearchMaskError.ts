import { atomicAction } from '../../../core/di/atomicAction';
import { searchStore } from '../../../core/stores/searchStore';
import type { SearchMaskError } from '../model/searchMaskError';

/** Shows an error on the search screen; without one, clears it. */
export const setMainSearchMaskError = atomicAction(function setMainSearchMaskError(
  searchMaskError?: SearchMaskError | null,
  store: Pick<typeof searchStore, 'setState'> = searchStore,
): void {
  store.setState({ searchMaskError });
});
