import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { UUIDGenerator } from '../../core/services/tools/uuidGenerator';
import { flightStore } from '../../core/stores/flightStore';
import { type FlightErrorParser, flightErrorParser } from './actions/flightErrorParser';
import {
  type SetFlightSearchPreferences,
  setFlightSearchPreferences,
} from './actions/setFlightSearchPreferences';
import { type SetupWeb2AppSearchId, setupWeb2AppSearchId } from './actions/setupWeb2AppSearchId';
import {
  airportDetailsRepository,
  type GetAirportDetails,
  getAirportDetails,
} from './airports/getAirportDetails';
import { type LocationDetailsService, locationDetailsService } from './airports/locationDetailsService';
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
import { adaptFlightSearchPreferencesFromQuery } from './links/adaptFlightSearchPreferencesFromQuery';
import { adaptFlightVoucherFromQuery } from './links/adaptFlightVoucherFromQuery';
import {
  type AdaptQueryFromFlightSearchPreferences,
  adaptQueryFromFlightSearchPreferences,
} from './links/adaptQueryFromFlightSearchPreferences';
import type {
  AdaptFlightSearchPreferencesFromQuery,
  AdaptFlightVoucherFromQuery,
} from './links/onHandleFlightResultsDeepLinkData';
import { type FlightHelper, flightHelper } from './offer/flightHelper';
import { type HasFlightCode, hasFlightCode } from './offer/hasFlightCode';
import { type ShouldApplyRyanairLogic, shouldApplyRyanairLogic } from './offer/shouldApplyRyanairLogic';
import { type FlightLuggageCounter, flightLuggageCounter } from './tracking/flightLuggageCounter';
import { FlightSearchResultsTrackingHelper } from './tracking/flightSearchResultsTrackingHelper';
import {
  type TrackCrmFlightSearchEvent,
  trackCrmFlightSearchEvent,
} from './tracking/trackCrmFlightSearchEvent';
import './transport/registration';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.SetFlightSearchPreferences]: SetFlightSearchPreferences;
    [ServiceKeys.AdaptFlightSearchPreferencesFromQuery]: AdaptFlightSearchPreferencesFromQuery;
    [ServiceKeys.AdaptQueryFromFlightSearchPreferences]: AdaptQueryFromFlightSearchPreferences;
    [ServiceKeys.AdaptFlightVoucherFromQuery]: AdaptFlightVoucherFromQuery;
    [ServiceKeys.AirportDetailsRepository]: GetAirportDetails;
    [ServiceKeys.LocationDetailsService]: LocationDetailsService;
    [ServiceKeys.GetAirportDetails]: GetAirportDetails;
    [ServiceKeys.TrackCrmFlightSearchEvent]: TrackCrmFlightSearchEvent;
    [ServiceKeys.FlightStore]: typeof flightStore;
    [ServiceKeys.FlightAvailabilityRepository]: FlightAvailabilityRepository;
    [ServiceKeys.FlightErrorParser]: FlightErrorParser;
    [ServiceKeys.SetupWeb2AppSearchId]: SetupWeb2AppSearchId;
    [ServiceKeys.HasFlightCode]: HasFlightCode;
    [ServiceKeys.ShouldApplyRyanairLogic]: ShouldApplyRyanairLogic;
    [ServiceKeys.FlightHelper]: FlightHelper;
    [ServiceKeys.FlightLuggageCounter]: FlightLuggageCounter;
    [ServiceKeys.IsNativeFlightCheckoutEnabled]: IsNativeFlightCheckoutEnabled;
    [ServiceKeys.FlightFunnelService]: AviqorFlightFunnelService;
    [ServiceKeys.AvailabilityResponseAdapter]: AviqorAvailabilityResponseAdapter;
    [ServiceKeys.FlightSearchResultsTrackingHelper]: FlightSearchResultsTrackingHelper;
    [ServiceKeys.FlightFunnelNavigationHelper]: typeof FlightFunnelNavigationHelper;
  }
}

diContainer.register(ServiceKeys.SetFlightSearchPreferences, () => setFlightSearchPreferences);
diContainer.register(
  ServiceKeys.AdaptFlightSearchPreferencesFromQuery,
  () => adaptFlightSearchPreferencesFromQuery,
);
diContainer.register(
  ServiceKeys.AdaptQueryFromFlightSearchPreferences,
  () => adaptQueryFromFlightSearchPreferences,
);
diContainer.register(ServiceKeys.AdaptFlightVoucherFromQuery, () => adaptFlightVoucherFromQuery);
diContainer.register(ServiceKeys.AirportDetailsRepository, () => airportDetailsRepository);
diContainer.register(ServiceKeys.LocationDetailsService, () => locationDetailsService);
diContainer.register(ServiceKeys.GetAirportDetails, () => getAirportDetails);
diContainer.register(ServiceKeys.TrackCrmFlightSearchEvent, () => trackCrmFlightSearchEvent);
diContainer.register(ServiceKeys.FlightStore, () => flightStore);
diContainer.register(ServiceKeys.FlightAvailabilityRepository, () => flightAvailabilityRepository);
diContainer.register(ServiceKeys.FlightErrorParser, () => flightErrorParser);
diContainer.register(ServiceKeys.SetupWeb2AppSearchId, () => setupWeb2AppSearchId);
diContainer.register(ServiceKeys.HasFlightCode, () => hasFlightCode);
diContainer.register(ServiceKeys.ShouldApplyRyanairLogic, () => shouldApplyRyanairLogic);
diContainer.register(ServiceKeys.FlightHelper, () => flightHelper);
diContainer.register(ServiceKeys.FlightLuggageCounter, () => flightLuggageCounter);
diContainer.register(ServiceKeys.IsNativeFlightCheckoutEnabled, () => isNativeFlightCheckoutEnabled);
diContainer.register(ServiceKeys.FlightFunnelService, () => createFlightFunnelService());
diContainer.register(ServiceKeys.AvailabilityResponseAdapter, () => createAvailabilityResponseAdapter());
diContainer.register(
  ServiceKeys.FlightSearchResultsTrackingHelper,
  () => new FlightSearchResultsTrackingHelper(new UUIDGenerator()),
);
diContainer.register(ServiceKeys.FlightFunnelNavigationHelper, () => FlightFunnelNavigationHelper);
