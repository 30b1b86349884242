import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { changeOpenSearch } from '../search/model/changeOpenSearch';
import type { HotelSearchPreferences } from '../search/model/searchRecords';
import type { openSearchStore } from './openSearchStore';

export const _setOpenHotelSearchPreferences = function setOpenHotelSearchPreferences(
  store: Pick<typeof openSearchStore, 'getState' | 'setState'>,
  searchPreferences: HotelSearchPreferences,
  shouldKeepDestination = false,
): void {
  changeOpenSearch(store, searchPreferences, shouldKeepDestination);
};

export type SetOpenHotelSearchPreferences = (
  searchPreferences: HotelSearchPreferences,
  shouldKeepDestination?: boolean,
) => void;

export const setOpenHotelSearchPreferences: SetOpenHotelSearchPreferences = withDependencies(
  atomicAction(_setOpenHotelSearchPreferences),
  ServiceKeys.OpenSearchStore,
);
