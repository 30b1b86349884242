import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { hotelDetailStore } from '../../core/stores/hotelDetailStore';
import { hotelFiltersStore } from '../../core/stores/hotelFiltersStore';
import { hotelStore } from '../../core/stores/hotelStore';
import './cards/registration';
import './detail/registration';
import './search/registration';
import { adaptCVBrand } from './adaptCVBrand';
import { getHotelSearchType } from './getHotelSearchType';
import { openSearchStore } from './openSearchStore';
import { setHotelInitialSearchPreferencesAndLoading } from './setHotelInitialSearchPreferencesAndLoading';
import { setOpenHotelSearchPreferences } from './setOpenHotelSearchPreferences';

const services = {
  [ServiceKeys.HotelStore]: () => hotelStore,
  [ServiceKeys.HotelFiltersStore]: () => hotelFiltersStore,
  [ServiceKeys.HotelDetailStore]: () => hotelDetailStore,
  [ServiceKeys.OpenSearchStore]: () => openSearchStore,
  [ServiceKeys.AdaptCVBrand]: () => adaptCVBrand,
  [ServiceKeys.GetHotelSearchType]: () => getHotelSearchType,
  [ServiceKeys.SetOpenHotelSearchPreferences]: () => setOpenHotelSearchPreferences,
  [ServiceKeys.SetHotelInitialSearchPreferencesAndLoading]: () => setHotelInitialSearchPreferencesAndLoading,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
