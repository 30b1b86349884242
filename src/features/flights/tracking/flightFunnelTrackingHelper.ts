import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { SearchProductType } from '../../search/model/searchVocabulary';
import {
  FlightFunnelTrackingAppScreen as AppScreen,
  FlightFunnelTrackingEvent as Event,
  type FunnelId,
  FlightFunnelTrackingParam as Param,
} from './flightFunnelTrackingVocabulary';

type Parameters = Readonly<Record<string, unknown>>;

/** The events between the flight results and the payment. Nobody waits for them. */
export const flightFunnelTrackingHelper = {
  logEvent(event: Event, parameters: Parameters = {}): void {
    const analytics = diContainer.get(ServiceKeys.AnalyticsTrackerApi);
    void analytics.log(event, { [Param.PageCategory]: SearchProductType.flight, ...parameters });
  },

  /** A page view is told twice, for two kinds of reports. */
  logPageShown(
    appScreen: AppScreen,
    searchId: FunnelId,
    appSearchId: FunnelId,
    extraParameters: Parameters = {},
  ): void {
    const parameters = {
      [Param.AppScreenName]: appScreen,
      [Param.SearchId]: searchId,
      [Param.AppSearchId]: appSearchId,
      ...extraParameters,
    };
    flightFunnelTrackingHelper.logEvent(Event.PageShown, parameters);
    flightFunnelTrackingHelper.logEvent(Event.ScreenView, parameters);
  },

  logError(parameters: Parameters): void {
    flightFunnelTrackingHelper.logEvent(Event.FlightErrorHandling, {
      error_detail: 'Unknown',
      ...parameters,
    });
  },

  logInfoFeeClicked(
    appSearchId: FunnelId,
    clickId: FunnelId,
    productCategory: SearchProductType,
    appScreen: AppScreen,
    outboundAirlineCodes: string,
    inboundAirlineCodes: string,
  ): void {
    flightFunnelTrackingHelper.logEvent(Event.FeeInfoClicked, {
      [Param.AppSearchId]: appSearchId,
      [Param.AppScreenName]: appScreen,
      [Param.ClickId]: clickId,
      [Param.ProductCategory]: productCategory,
      [Param.TripDepartureProviderId]: outboundAirlineCodes,
      [Param.TripReturnProviderId]: inboundAirlineCodes,
    });
  },

  logAdditionalFieldsShown(appSearchId: FunnelId, appScreen: AppScreen): void {
    flightFunnelTrackingHelper.logEvent(Event.FlightAdditionalFieldsShown, {
      [Param.AppSearchId]: appSearchId,
      [Param.AppScreenName]: appScreen,
    });
  },

  logFilterAction(appSearchId: FunnelId, filterCategory: string): void {
    flightFunnelTrackingHelper.logEvent(Event.FlightFiltering, {
      [Param.EventAction]: 'apply',
      [Param.FilterCategory]: filterCategory,
      ...onFiltersScreen(appSearchId),
    });
  },

  logSortAction(appSearchId: FunnelId, sortingStrategy: string): void {
    flightFunnelTrackingHelper.logEvent(Event.FlightSorting, {
      [Param.EventAction]: sortingStrategy,
      ...onFiltersScreen(appSearchId),
    });
  },
};
export type FlightFunnelTrackingHelper = typeof flightFunnelTrackingHelper;

const onFiltersScreen = (appSearchId: FunnelId) => ({
  [Param.ProductCategory]: SearchProductType.flight,
  [Param.AppSearchId]: appSearchId,
  [Param.AppScreenName]: AppScreen.FlightFilters,
});
