import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { UUIDGenerator } from '../../core/services/tools/uuidGenerator';
import { flightStore } from '../../core/stores/flightStore';
import { flightErrorParser } from './actions/flightErrorParser';
import { setFlightSearchPreferences } from './actions/setFlightSearchPreferences';
import { setupWeb2AppSearchId } from './actions/setupWeb2AppSearchId';
import { airportDetailsRepository, getAirportDetails } from './airports/getAirportDetails';
import { locationDetailsService } from './airports/locationDetailsService';
import { createAvailabilityResponseAdapter } from './backEnd/createAvailabilityResponseAdapter';
import { createFlightFunnelService } from './backEnd/createFlightFunnelService';
import { flightAvailabilityRepository } from './backEnd/flightAvailabilityRepository';
import { FlightFunnelNavigationHelper } from './flightFunnelNavigationHelper';
import { isNativeFlightCheckoutEnabled } from './isNativeFlightCheckoutEnabled';
import { adaptFlightSearchPreferencesFromQuery } from './links/adaptFlightSearchPreferencesFromQuery';
import { adaptFlightVoucherFromQuery } from './links/adaptFlightVoucherFromQuery';
import { adaptQueryFromFlightSearchPreferences } from './links/adaptQueryFromFlightSearchPreferences';
import { flightHelper } from './offer/flightHelper';
import { hasFlightCode } from './offer/hasFlightCode';
import { shouldApplyRyanairLogic } from './offer/shouldApplyRyanairLogic';
import { flightLuggageCounter } from './tracking/flightLuggageCounter';
import { FlightSearchResultsTrackingHelper } from './tracking/flightSearchResultsTrackingHelper';
import { trackCrmFlightSearchEvent } from './tracking/trackCrmFlightSearchEvent';
import './transport/registration';

const services = {
  [ServiceKeys.SetFlightSearchPreferences]: () => setFlightSearchPreferences,
  [ServiceKeys.AdaptFlightSearchPreferencesFromQuery]: () => adaptFlightSearchPreferencesFromQuery,
  [ServiceKeys.AdaptQueryFromFlightSearchPreferences]: () => adaptQueryFromFlightSearchPreferences,
  [ServiceKeys.AdaptFlightVoucherFromQuery]: () => adaptFlightVoucherFromQuery,
  [ServiceKeys.AirportDetailsRepository]: () => airportDetailsRepository,
  [ServiceKeys.LocationDetailsService]: () => locationDetailsService,
  [ServiceKeys.GetAirportDetails]: () => getAirportDetails,
  [ServiceKeys.TrackCrmFlightSearchEvent]: () => trackCrmFlightSearchEvent,
  [ServiceKeys.FlightStore]: () => flightStore,
  [ServiceKeys.FlightAvailabilityRepository]: () => flightAvailabilityRepository,
  [ServiceKeys.FlightErrorParser]: () => flightErrorParser,
  [ServiceKeys.SetupWeb2AppSearchId]: () => setupWeb2AppSearchId,
  [ServiceKeys.HasFlightCode]: () => hasFlightCode,
  [ServiceKeys.ShouldApplyRyanairLogic]: () => shouldApplyRyanairLogic,
  [ServiceKeys.FlightHelper]: () => flightHelper,
  [ServiceKeys.FlightLuggageCounter]: () => flightLuggageCounter,
  [ServiceKeys.IsNativeFlightCheckoutEnabled]: () => isNativeFlightCheckoutEnabled,
  [ServiceKeys.FlightFunnelService]: () => createFlightFunnelService(),
  [ServiceKeys.AvailabilityResponseAdapter]: () => createAvailabilityResponseAdapter(),
  [ServiceKeys.FlightSearchResultsTrackingHelper]: () =>
    new FlightSearchResultsTrackingHelper(new UUIDGenerator()),
  [ServiceKeys.FlightFunnelNavigationHelper]: () => FlightFunnelNavigationHelper,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
