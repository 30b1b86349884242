import {
  FlightFunnelTrackingPageSection,
  FlightFunnelTrackingParam as Param,
} from './flightFunnelTrackingVocabulary';
import type { FlightLuggageCount } from './flightLuggageCounter';

/** What the page view of the results tells of the flights on it. */
export const describeShownFlights = (totalResults?: number, luggage?: FlightLuggageCount) => ({
  [Param.TotalResults]: totalResults,
  [Param.PageSection]: FlightFunnelTrackingPageSection.FlightResults,
  [Param.TotalFlightsShownQuantity]: luggage?.totalNumberOfShownFlights,
  [Param.BackPackAvailabilityQuantity]: luggage?.totalNumberOfShownBackpack,
  [Param.HandLuggageAvailabilityQuantity]: luggage?.totalNumberOfShownHandLuggage,
  [Param.SuitCaseAvailabilityQuantity]: luggage?.totalNumberOfShownSuitcase,
});
