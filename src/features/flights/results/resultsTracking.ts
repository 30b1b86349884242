import { flightStore } from '../../../core/stores/flightStore';
import type { CheckoutFlight } from '../checkoutFlight';
import { FlightPriceType } from '../flightPriceType';
import type { FlightOffer } from '../flightRecords';
import { flightHelper } from '../offer/flightHelper';
import { buildLuggageType } from '../tracking/buildLuggageType';
import { describeShownFlights } from '../tracking/describeShownFlights';
import { flightFunnelTrackingHelper } from '../tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingAppScreen,
  FlightFunnelTrackingEvent,
  FlightFunnelTrackingPageSection,
  FlightFunnelTrackingParam as Param,
} from '../tracking/flightFunnelTrackingVocabulary';
import { flightLuggageCounter } from '../tracking/flightLuggageCounter';
import type { FlightSearchResultsTrackingHelper } from '../tracking/flightSearchResultsTrackingHelper';

/** What every event about an offer tells of it and of its search. */
export function describeFlight(flight: CheckoutFlight | null) {
  const { searchId, appSearchId } = flightStore.getState();
  return {
    [Param.SearchId]: searchId,
    [Param.AppSearchId]: appSearchId,
    [Param.Price]: flightHelper.getFlightPriceBasedOnType(FlightPriceType.standard, flight)?.netPrice.amount,
  };
}

export function logResultsShown(): void {
  const { searchId, appSearchId, searchOptions, searchResource } = flightStore.getState();
  flightFunnelTrackingHelper.logPageShown(
    FlightFunnelTrackingAppScreen.FlightResults,
    searchId,
    appSearchId,
    describeShownFlights(searchOptions?.results, flightLuggageCounter(searchResource.data)),
  );
}

export function logDetailOpened(
  helper: Pick<FlightSearchResultsTrackingHelper, 'getUniqueAirlineCodes'>,
  flight: FlightOffer,
  index: number,
  clickId: string,
): void {
  const { outbound, inbound, priceToShow, mac, requestId } = flight;
  flightFunnelTrackingHelper.logEvent(FlightFunnelTrackingEvent.FlightDetailOpen, {
    ...describeFlight(flight),
    [Param.UserCurrency]: priceToShow.currencyCode,
    [Param.ProductId]: mac,
    [Param.TripDepartureProviderId]: helper.getUniqueAirlineCodes(outbound),
    [Param.TripReturnProviderId]: helper.getUniqueAirlineCodes(inbound),
    [Param.ResultPageNumber]: flightStore.getState().searchOptions?.currentPage,
    [Param.ResultPosition]: index + 1,
    [Param.ClickId]: clickId,
    [Param.TripIdRequest]: requestId,
    [Param.PageSection]: FlightFunnelTrackingPageSection.FlightResults,
    [Param.LuggageType]: buildLuggageType(flight),
  });
}
