import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { FlightOfferLeg } from '../../flights/flightRecords';
import type { FlightHelper } from '../../flights/offer/flightHelper';
import type { FlightSearchResultsTrackingHelper } from '../../flights/tracking/flightSearchResultsTrackingHelper';
import type { AppliedFilters } from '../../hotels/hotelFilters';
import type { CVProduct } from '../../hotels/search/client/cvProduct';
import {
  analyticsHotelCounter,
  analyticsHotelSearchOptions,
} from '../../hotels/search/tracking/analyticsHotelCounter';
import { HotelSelectedFiltersAnalyticsCategoryMap } from '../../hotels/search/tracking/hotelTrackingHelper';
import {
  ProductTrackingEventNameAnalyticsKey,
  productTrackingHelper,
  type Tracker,
} from '../../hotels/search/tracking/productTrackingHelper';
import type { DpProduct } from '../dpProduct';
import { getHotel } from './dpProductRules';

const PRODUCT = 'dp';

export const DpSelectedFiltersAnalyticsCategoryMap: Readonly<Record<keyof AppliedFilters, string>> = {
  ...HotelSelectedFiltersAnalyticsCategoryMap,
  direct: 'direct',
};

const logCardPress = withDependencies(
  (
    flightTracking: Pick<FlightSearchResultsTrackingHelper, 'getUniqueAirlineCodes'>,
    tracker: Tracker,
    product: CVProduct,
    appSearchId: string,
    clickId: string,
    eventAction: string,
    position: number,
    flightMac?: string,
    flightRequestId?: string,
    outbound?: FlightOfferLeg,
    inbound?: FlightOfferLeg | null,
    searchedHotelId?: string,
  ): void => {
    void tracker.log('dp_result_clicked');
    productTrackingHelper.logCardPress(PRODUCT, product, {
      appSearchId,
      clickId,
      eventAction,
      position,
      searchedHotelId,
      productId: flightMac,
      tripRequestId: flightRequestId,
      outboundProviderId: flightTracking.getUniqueAirlineCodes(outbound),
      inboundProviderId: flightTracking.getUniqueAirlineCodes(inbound),
    });
  },
  ServiceKeys.FlightSearchResultsTrackingHelper,
  ServiceKeys.AnalyticsTrackerApi,
);

const logDefaultFlightShown = withDependencies(
  (
    tracker: Tracker,
    { getFirstSegment, getLastSegment, getSegmentsNumberOfStops }: FlightHelper,
    products: readonly DpProduct[],
    appSearchId: string | undefined,
  ): void => {
    const flight = products[0]?.transport;
    if (!flight) {
      return;
    }
    const { segments } = flight.outbound;
    const way = flight.inbound?.segments;
    void tracker.log(ProductTrackingEventNameAnalyticsKey.DefaultFlightShown, {
      appSearchId,
      outboundIATAOrigin: getFirstSegment(segments).departureIataCode,
      outboundIATAArrival: getLastSegment(segments).arrivalIataCode,
      outboundStops: getSegmentsNumberOfStops(segments),
      outboundAirline: getFirstSegment(segments).airlineCode,
      inboundIATAOrigin: way ? getFirstSegment(way).departureIataCode : null,
      inboundIATAArrival: way ? getLastSegment(way).arrivalIataCode : null,
      inboundStops: way ? getSegmentsNumberOfStops(way) : null,
      inboundAirline: way ? getFirstSegment(way).airlineCode : null,
    });
  },
  ServiceKeys.AnalyticsTrackerApi,
  ServiceKeys.FlightHelper,
);

/** The events of package results. */
export const dpTrackingHelper = {
  logSortAction: (sortValue: string, appSearchId: string | undefined, tracker?: Tracker): void =>
    productTrackingHelper.logSortAction(sortValue, PRODUCT, appSearchId, tracker),

  logAppliedFiltersAction: (
    filters: AppliedFilters,
    appSearchId: string | undefined,
    tracker?: Tracker,
  ): void =>
    productTrackingHelper.logAppliedFiltersAction(
      filters,
      PRODUCT,
      appSearchId,
      DpSelectedFiltersAnalyticsCategoryMap,
      tracker,
    ),

  logResultsShown(
    products: readonly DpProduct[],
    appSearchId: string | undefined,
    searchedHotelId?: string,
    isHotelDetail = false,
    tracker?: Tracker,
  ): void {
    const hotels = products.map(getHotel);
    productTrackingHelper.logResultsShown(
      analyticsHotelCounter(hotels),
      PRODUCT,
      appSearchId,
      analyticsHotelSearchOptions(searchedHotelId, hotels),
      tracker,
      isHotelDetail ? 'hdp' : PRODUCT,
    );
  },

  /** The position counts from 0. */
  logCardPress,

  logPageShown: (failure: unknown, tracker?: Tracker): void =>
    productTrackingHelper.logPageShown(PRODUCT, failure, tracker),

  /** Of the first answer to a new search. */
  logDefaultFlightShown,
};

export type DpTrackingHelper = typeof dpTrackingHelper;
