import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { dpStore } from '../../core/stores/dpStore';
import type { DpSearchPreferences } from '../search/model/searchRecords';

/** The results screen opens on its skeleton, before its search has begun. */
export const _setDpInitialSearchPreferencesAndLoading = function setDpInitialSearchPreferencesAndLoading(
  store: Pick<typeof dpStore, 'getState' | 'setState'>,
  searchPreferences: DpSearchPreferences,
): void {
  store.setState({ searchPreferences, productsResource: store.getState().productsResource.load(true) });
};

export type SetDpInitialSearchPreferencesAndLoading = (searchPreferences: DpSearchPreferences) => void;

export const setDpInitialSearchPreferencesAndLoading: SetDpInitialSearchPreferencesAndLoading =
  withDependencies(atomicAction(_setDpInitialSearchPreferencesAndLoading), ServiceKeys.DpStore);
