import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { hotelStore } from '../../core/stores/hotelStore';
import type { HotelSearchPreferences } from '../search/model/searchRecords';

/** The results screen opens on its skeleton, before its search has begun. */
export const _setHotelInitialSearchPreferencesAndLoading =
  function setHotelInitialSearchPreferencesAndLoading(
    store: Pick<typeof hotelStore, 'getState' | 'setState'>,
    searchPreferences: HotelSearchPreferences,
  ): void {
    store.setState({ searchPreferences, productsResource: store.getState().productsResource.load(true) });
  };

export type SetHotelInitialSearchPreferencesAndLoading = (searchPreferences: HotelSearchPreferences) => void;

export const setHotelInitialSearchPreferencesAndLoading: SetHotelInitialSearchPreferencesAndLoading =
  withDependencies(atomicAction(_setHotelInitialSearchPreferencesAndLoading), ServiceKeys.HotelStore);
