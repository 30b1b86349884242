import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { flightStore } from '../../core/stores/flightStore';
import { adaptFlightVoucherFromQuery } from './adaptFlightVoucherFromQuery';
import { FlightFunnelNavigationHelper } from './flightFunnelNavigationHelper';
import {
  type IsNativeFlightCheckoutEnabled,
  isNativeFlightCheckoutEnabled,
} from './isNativeFlightCheckoutEnabled';
import type {
  AdaptFlightSearchPreferencesFromQuery,
  AdaptFlightVoucherFromQuery,
} from './onHandleFlightResultsDeepLinkData';
import { type SetFlightSearchPreferences, setFlightSearchPreferences } from './setFlightSearchPreferences';
import { type SetupWeb2AppSearchId, setupWeb2AppSearchId } from './setupWeb2AppSearchId';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.FlightStore]: typeof flightStore;
    [ServiceKeys.AdaptFlightSearchPreferencesFromQuery]: AdaptFlightSearchPreferencesFromQuery;
    [ServiceKeys.AdaptFlightVoucherFromQuery]: AdaptFlightVoucherFromQuery;
    [ServiceKeys.SetFlightSearchPreferences]: SetFlightSearchPreferences;
    [ServiceKeys.SetupWeb2AppSearchId]: SetupWeb2AppSearchId;
    [ServiceKeys.FlightFunnelNavigationHelper]: typeof FlightFunnelNavigationHelper;
    [ServiceKeys.IsNativeFlightCheckoutEnabled]: IsNativeFlightCheckoutEnabled;
  }
}

diContainer.register(ServiceKeys.FlightStore, () => flightStore);
diContainer.register(ServiceKeys.AdaptFlightVoucherFromQuery, () => adaptFlightVoucherFromQuery);
diContainer.register(ServiceKeys.SetFlightSearchPreferences, () => setFlightSearchPreferences);
diContainer.register(ServiceKeys.SetupWeb2AppSearchId, () => setupWeb2AppSearchId);
diContainer.register(ServiceKeys.IsNativeFlightCheckoutEnabled, () => isNativeFlightCheckoutEnabled);
diContainer.register(ServiceKeys.FlightFunnelNavigationHelper, () => FlightFunnelNavigationHelper);
