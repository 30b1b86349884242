import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { flightStore } from '../../core/stores/flightStore';
import { adaptFlightVoucherFromQuery } from './adaptFlightVoucherFromQuery';
import type { AviqorAvailabilityResponseAdapter } from './backEnd/aviqorAvailabilityResponseAdapter';
import type { AviqorFlightFunnelService } from './backEnd/aviqorFlightFunnelService';
import { createAvailabilityResponseAdapter } from './backEnd/createAvailabilityResponseAdapter';
import { createFlightFunnelService } from './backEnd/createFlightFunnelService';
import {
  type FlightAvailabilityRepository,
  flightAvailabilityRepository,
} from './backEnd/flightAvailabilityRepository';
import { FlightFunnelNavigationHelper } from './flightFunnelNavigationHelper';
import {
  type IsNativeFlightCheckoutEnabled,
  isNativeFlightCheckoutEnabled,
} from './isNativeFlightCheckoutEnabled';
import { type FlightHelper, flightHelper } from './offer/flightHelper';
import type {
  AdaptFlightSearchPreferencesFromQuery,
  AdaptFlightVoucherFromQuery,
} from './onHandleFlightResultsDeepLinkData';
import { type SetFlightSearchPreferences, setFlightSearchPreferences } from './setFlightSearchPreferences';
import { type SetupWeb2AppSearchId, setupWeb2AppSearchId } from './setupWeb2AppSearchId';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.FlightStore]: typeof flightStore;
    [ServiceKeys.FlightFunnelService]: AviqorFlightFunnelService;
    [ServiceKeys.AvailabilityResponseAdapter]: AviqorAvailabilityResponseAdapter;
    [ServiceKeys.FlightAvailabilityRepository]: FlightAvailabilityRepository;
    [ServiceKeys.FlightHelper]: FlightHelper;
    [ServiceKeys.AdaptFlightSearchPreferencesFromQuery]: AdaptFlightSearchPreferencesFromQuery;
    [ServiceKeys.AdaptFlightVoucherFromQuery]: AdaptFlightVoucherFromQuery;
    [ServiceKeys.SetFlightSearchPreferences]: SetFlightSearchPreferences;
    [ServiceKeys.SetupWeb2AppSearchId]: SetupWeb2AppSearchId;
    [ServiceKeys.FlightFunnelNavigationHelper]: typeof FlightFunnelNavigationHelper;
    [ServiceKeys.IsNativeFlightCheckoutEnabled]: IsNativeFlightCheckoutEnabled;
  }
}

diContainer.register(ServiceKeys.FlightStore, () => flightStore);
diContainer.register(ServiceKeys.FlightFunnelService, () => createFlightFunnelService());
diContainer.register(ServiceKeys.AvailabilityResponseAdapter, createAvailabilityResponseAdapter);
diContainer.register(ServiceKeys.FlightAvailabilityRepository, () => flightAvailabilityRepository);
diContainer.register(ServiceKeys.FlightHelper, () => flightHelper);
diContainer.register(ServiceKeys.AdaptFlightVoucherFromQuery, () => adaptFlightVoucherFromQuery);
diContainer.register(ServiceKeys.SetFlightSearchPreferences, () => setFlightSearchPreferences);
diContainer.register(ServiceKeys.SetupWeb2AppSearchId, () => setupWeb2AppSearchId);
diContainer.register(ServiceKeys.IsNativeFlightCheckoutEnabled, () => isNativeFlightCheckoutEnabled);
diContainer.register(ServiceKeys.FlightFunnelNavigationHelper, () => FlightFunnelNavigationHelper);
