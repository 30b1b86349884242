import { atomicAction } from '../../../core/di/atomicAction';
import { searchStore } from '../../../core/stores/searchStore';
import type { SearchMaskError } from '../model/searchMaskError';

type StoreError = (searchMaskError?: SearchMaskError | null) => void;

/** Stores what a search lacks where its form reads it; without an error, clears it. */
export function setSearchMaskError(
  searchMaskError: SearchMaskError | null | undefined,
  store: StoreError,
): void {
  store(searchMaskError);
}

/** For the form of the search screen, which reads the search store. */
export const setMainSearchMaskError = (
  store: Pick<typeof searchStore, 'setState'> = searchStore,
): StoreError =>
  atomicAction(function setMainSearchMaskError(searchMaskError) {
    store.setState({ searchMaskError });
  });
