import { attributionStore } from '../../../core/stores/attributionStore';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { consentStore } from '../../../core/stores/consentStore';
import { dailyDealsStore } from '../../../core/stores/dailyDealsStore';
import { dpFiltersStore } from '../../../core/stores/dpFiltersStore';
import { dpOpenSearchStore } from '../../../core/stores/dpOpenSearchStore';
import { dpStore } from '../../../core/stores/dpStore';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';
import { flightStore } from '../../../core/stores/flightStore';
import { hotelDetailStore } from '../../../core/stores/hotelDetailStore';
import { hotelFiltersStore } from '../../../core/stores/hotelFiltersStore';
import { hotelStore } from '../../../core/stores/hotelStore';
import { recentSearchesStore } from '../../../core/stores/recentSearchesStore';
import { searchStore } from '../../../core/stores/searchStore';
import { userStore } from '../../../core/stores/userStore';
import { flightFunnelStore } from '../../../features/checkout/store/flightFunnelStore';
import { tourPlannerStore } from '../../../features/home/tourPlanner/tourPlannerStore';
import type { ObservedStore } from './storesListeners';

/** The stores whose changes the log shows, by the names it gives them. */
export const observedStores: Record<string, ObservedStore> = {
  Hotel: hotelStore,
  'Hotel Filters': hotelFiltersStore,
  'Hotel Detail': hotelDetailStore,
  DP: dpStore,
  'DP Filters': dpFiltersStore,
  Flight: flightStore,
  FlightCheckout: flightFunnelStore,
  'DP Open Search': dpOpenSearchStore,
  'Flash Sales': flashSalesStore,
  Attribution: attributionStore,
  'Recent Searches': recentSearchesStore,
  'Daily Deals': dailyDealsStore,
  Consents: consentStore,
  User: userStore,
  Bookings: bookingsStore,
  Search: searchStore,
  Plenvio: tourPlannerStore,
};
