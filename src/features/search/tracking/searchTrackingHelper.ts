/*
 * Sends the analytics events of searches, their responses and the taps around the search form. The
 * underscored functions hold the logic and take their services as leading parameters; the exported
 * helper binds those through withDependencies, so callers pass just the rest. Search events get
 * their common fields from describeSearch, which gathers six services into the tools that
 * buildTrackingSharedParameters expects. The flight search also reports to install attribution.
 * Other events are built directly from the arguments.
 */
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import type { LogAttributionEvent } from '../../consent/attribution/logAttributionEvent';
import type { IsNativeFlightCheckoutEnabled } from '../../flights/isNativeFlightCheckoutEnabled';
import type { SearchMask } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';
import { buildTrackingSharedParameters, type SearchTrackingTools } from './buildTrackingSharedParameters';
import {
  SearchToSecondarySearchClickProductTypes,
  SearchTrackingEventName,
} from './searchTrackingVocabulary';

type Tracker = Pick<Analytics, 'log'>;
/**
 * The caller decides on the names and values; they go into the event as they are.
 */
type ResponseFields = Readonly<Record<string, unknown>>;

const HOME = 'Home';

/**
 * Services are matched by position: the keys at the end must stand in the same order as the first
 * six parameters. Callers pass only the product and the mask.
 */
const describeSearch = withDependencies(
  (
    businessProfileRetriever: SearchTrackingTools['businessProfileRetriever'],
    dateGenerator: SearchTrackingTools['dateGenerator'],
    dateFormatter: SearchTrackingTools['dateFormatter'],
    buildMonths: SearchTrackingTools['buildMonths'],
    getEventAction: SearchTrackingTools['getEventAction'],
    getBpType: SearchTrackingTools['getBpType'],
    productType: SearchProductType,
    searchMask: SearchMask,
  ) =>
    buildTrackingSharedParameters(
      { businessProfileRetriever, dateGenerator, dateFormatter, buildMonths, getEventAction, getBpType },
      productType,
      searchMask,
    ),
  ServiceKeys.BusinessProfileRetriever,
  ServiceKeys.UnixDateGenerator,
  ServiceKeys.UnixDateFormatter,
  ServiceKeys.BuildFlexibleDatesParametersForWydex,
  ServiceKeys.GetEventActionBySubSource,
  ServiceKeys.GetBpTypeFromProductType,
);

const _trackFlightSearch = function trackFlightSearch(
  analytics: Tracker,
  logAttributionEvent: LogAttributionEvent,
  isNativeFlightCheckoutEnabled: IsNativeFlightCheckoutEnabled,
  searchMask: SearchMask,
  appSearchId = '',
  web2appSearchId = '',
): void {
  // The parameters are built before log is called, so a mask without travellers throws first, and
  // neither analytics nor attribution hears of the search. The fields after the spread would
  // replace shared ones of the same name. The checkout flag is asked anew for each event and is
  // sent as an empty string when off.
  analytics.log(SearchTrackingEventName.FlightSearch, {
    ...describeSearch(SearchProductType.flight, searchMask),
    ab_testing: isNativeFlightCheckoutEnabled() ? 'checkoutV2Supported' : '',
    appSearchId,
    web2app_searchID: web2appSearchId,
  });
  // The promise is dropped on purpose with void: the function returns without waiting for
  // attribution. It gets the same search id as the analytics event.
  void logAttributionEvent('af_search', { search_id: appSearchId, af_content_type: 'F' });
};

const _trackHdpSearch = function trackHdpSearch(
  analytics: Tracker,
  productType: SearchProductType,
  searchMask: SearchMask,
  appSearchId = '',
): void {
  // The product is sent as product_category because hotel and package searches share this event
  // name. Without an id from the caller, as when showWebViewHDPResults calls it, appSearchId is an
  // empty string.
  analytics.log(SearchTrackingEventName.HDPSearch, {
    ...describeSearch(productType, searchMask),
    appSearchId,
    product_category: productType,
  });
};

const _trackFlightSearchResponse = function trackFlightSearchResponse(
  analytics: Tracker,
  appSearchId: string | undefined,
  fields: ResponseFields,
): void {
  // The caller's fields are spread last, so an appSearchId among them would replace the argument.
  // Unlike in the search events, a missing id stays undefined here.
  analytics.log(SearchTrackingEventName.FlightSearchResponse, { appSearchId, ...fields });
};

const _trackHdpSearchResponse = function trackHdpSearchResponse(
  analytics: Tracker,
  appSearchId: string | undefined,
  fields: ResponseFields,
): void {
  // Follows the same merge order as the flight response, under its own event name.
  analytics.log(SearchTrackingEventName.HDPSearchResponse, { appSearchId, ...fields });
};

const _trackPerksCarouselScroll = function trackPerksCarouselScroll(analytics: Tracker, page: number): void {
  // The page is sent as text, as event_action is a string in the other events too: page 2 becomes
  // '2'.
  analytics.log(SearchTrackingEventName.PerksScroll, { app_screen_name: HOME, event_action: String(page) });
};

const _trackSearchProductTap = function trackSearchProductTap(analytics: Tracker, eventAction: string): void {
  analytics.log(SearchTrackingEventName.SearchBarClick, { app_screen_name: HOME, event_action: eventAction });
};

/**
 * Several products may share a category: french-to and holiday both count as 'to'.
 */
const secondaryCategories: Readonly<Partial<Record<SearchProductType, string>>> = {
  'french-to': SearchToSecondarySearchClickProductTypes.To,
  holiday: SearchToSecondarySearchClickProductTypes.To,
  'hotel-sunrise': SearchToSecondarySearchClickProductTypes.Hotel,
};

const _trackToSecondarySearchTap = function trackToSecondarySearchTap(
  analytics: Tracker,
  productType: SearchProductType,
): void {
  // A product without a category, such as flight or dp, sends no event at all.
  const category = secondaryCategories[productType];
  if (category) {
    analytics.log(SearchTrackingEventName.SecondarySearchClick, { product_category: category });
  }
};

/** Counts the offers of a page from 0. */
function _trackTripIds(
  analytics: Tracker,
  offers: readonly { mac?: string }[],
  pagination: number,
  searchId?: string,
  requestId?: string,
): void {
  // Each offer gets a key of its own, made from its place in the list: macs 'a' and 'b' become
  // trip_id_0 and trip_id_1. Positions start again with every call, so pagination is needed to
  // tell the pages apart. An offer without a mac still takes up its position, with the value
  // undefined, and an empty list leaves just the three fields above.
  analytics.log(SearchTrackingEventName.AppTripsShown, {
    pagination,
    searchId,
    requestId,
    ...Object.fromEntries(offers.map(({ mac }, position) => [`trip_id_${position}`, mac])),
  });
}

/**
 * These are the signatures after the services have been bound. A parameter added to an underscored
 * function has to follow its services and be repeated here for callers to see it.
 */
export type SearchTrackingHelper = {
  trackFlightSearch: (searchMask: SearchMask, appSearchId?: string, web2appSearchId?: string) => void;
  trackHdpSearch: (productType: SearchProductType, searchMask: SearchMask, appSearchId?: string) => void;
  trackFlightSearchResponse: (appSearchId: string | undefined, fields: ResponseFields) => void;
  trackHdpSearchResponse: (appSearchId: string | undefined, fields: ResponseFields) => void;
  trackPerksCarouselScroll: (page: number) => void;
  trackSearchProductTap: (eventAction: string) => void;
  trackToSecondarySearchTap: (productType: SearchProductType) => void;
  trackTripIds: (
    offers: readonly { mac?: string }[],
    pagination: number,
    searchId?: string,
    requestId?: string,
  ) => void;
};

/** The events of searches and of the taps around the search form. Nobody waits for them. */
export const searchTrackingHelper: SearchTrackingHelper = {
  trackFlightSearch: withDependencies(
    atomicAction(_trackFlightSearch),
    ServiceKeys.AnalyticsTrackerApi,
    ServiceKeys.LogAttributionEvent,
    ServiceKeys.IsNativeFlightCheckoutEnabled,
  ),
  trackHdpSearch: withDependencies(atomicAction(_trackHdpSearch), ServiceKeys.AnalyticsTrackerApi),
  trackFlightSearchResponse: withDependencies(
    atomicAction(_trackFlightSearchResponse),
    ServiceKeys.AnalyticsTrackerApi,
  ),
  trackHdpSearchResponse: withDependencies(
    atomicAction(_trackHdpSearchResponse),
    ServiceKeys.AnalyticsTrackerApi,
  ),
  trackPerksCarouselScroll: withDependencies(
    atomicAction(_trackPerksCarouselScroll),
    ServiceKeys.AnalyticsTrackerApi,
  ),
  trackSearchProductTap: withDependencies(
    atomicAction(_trackSearchProductTap),
    ServiceKeys.AnalyticsTrackerApi,
  ),
  trackToSecondarySearchTap: withDependencies(
    atomicAction(_trackToSecondarySearchTap),
    ServiceKeys.AnalyticsTrackerApi,
  ),
  trackTripIds: withDependencies(_trackTripIds, ServiceKeys.AnalyticsTrackerApi),
};
