import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { hotelDetailStore } from '../../core/stores/hotelDetailStore';
import { hotelFiltersStore } from '../../core/stores/hotelFiltersStore';
import { hotelStore } from '../../core/stores/hotelStore';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.HotelStore]: typeof hotelStore;
    [ServiceKeys.HotelFiltersStore]: typeof hotelFiltersStore;
    [ServiceKeys.HotelDetailStore]: typeof hotelDetailStore;
  }
}

diContainer.register(ServiceKeys.HotelStore, () => hotelStore);
diContainer.register(ServiceKeys.HotelFiltersStore, () => hotelFiltersStore);
diContainer.register(ServiceKeys.HotelDetailStore, () => hotelDetailStore);
