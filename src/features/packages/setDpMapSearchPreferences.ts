import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { DpSearchPreferences } from '../search/model/searchRecords';
import type { dpMapStore } from './dpMapStore';

/** The map screen searches again when these preferences change. */
export const _setDpMapSearchPreferences = function setDpMapSearchPreferences(
  store: Pick<typeof dpMapStore, 'setState'>,
  searchPreferences: DpSearchPreferences,
): void {
  store.setState({ searchPreferences });
};

export type SetDpSearchPreferences = (searchPreferences: DpSearchPreferences) => void;

export const setDpMapSearchPreferences: SetDpSearchPreferences = withDependencies(
  atomicAction(_setDpMapSearchPreferences),
  ServiceKeys.DpMapStore,
);
