import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { hotelDetailStore } from '../../core/stores/hotelDetailStore';
import { hotelFiltersStore } from '../../core/stores/hotelFiltersStore';
import { hotelStore } from '../../core/stores/hotelStore';
import { type AdaptCVBrand, adaptCVBrand } from './adaptCVBrand';
import { getHotelSearchType } from './getHotelSearchType';
import { openSearchStore } from './openSearchStore';
import {
  type SetHotelInitialSearchPreferencesAndLoading,
  setHotelInitialSearchPreferencesAndLoading,
} from './setHotelInitialSearchPreferencesAndLoading';
import {
  type SetOpenHotelSearchPreferences,
  setOpenHotelSearchPreferences,
} from './setOpenHotelSearchPreferences';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.HotelStore]: typeof hotelStore;
    [ServiceKeys.HotelFiltersStore]: typeof hotelFiltersStore;
    [ServiceKeys.HotelDetailStore]: typeof hotelDetailStore;
    [ServiceKeys.OpenSearchStore]: typeof openSearchStore;
    [ServiceKeys.AdaptCVBrand]: AdaptCVBrand;
    [ServiceKeys.GetHotelSearchType]: typeof getHotelSearchType;
    [ServiceKeys.SetOpenHotelSearchPreferences]: SetOpenHotelSearchPreferences;
    [ServiceKeys.SetHotelInitialSearchPreferencesAndLoading]: SetHotelInitialSearchPreferencesAndLoading;
  }
}

diContainer.register(ServiceKeys.HotelStore, () => hotelStore);
diContainer.register(ServiceKeys.HotelFiltersStore, () => hotelFiltersStore);
diContainer.register(ServiceKeys.HotelDetailStore, () => hotelDetailStore);
diContainer.register(ServiceKeys.OpenSearchStore, () => openSearchStore);
diContainer.register(ServiceKeys.AdaptCVBrand, () => adaptCVBrand);
diContainer.register(ServiceKeys.GetHotelSearchType, () => getHotelSearchType);
diContainer.register(ServiceKeys.SetOpenHotelSearchPreferences, () => setOpenHotelSearchPreferences);
diContainer.register(
  ServiceKeys.SetHotelInitialSearchPreferencesAndLoading,
  () => setHotelInitialSearchPreferencesAndLoading,
);
