import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';

export const HotelMapsAnalyticsEventNameKeys = { MapGeneralKey: 'hdp_map' } as const;
export const HotelMapsAnalyticsActionKeys = {
  Open: 'open',
  Close: 'close',
  Satellite: 'satellite',
  Pill: 'pill',
} as const;

type Tracker = Pick<AnalyticsTrackerApi, 'log'>;

function log(
  action: (typeof HotelMapsAnalyticsActionKeys)[keyof typeof HotelMapsAnalyticsActionKeys],
  parameters: Record<string, unknown>,
  tracker: Tracker = AnalyticsTrackerApi.getInstance(),
): void {
  void tracker.log(HotelMapsAnalyticsEventNameKeys.MapGeneralKey, { event_action: action, ...parameters });
}

/** The events of the maps of hotels and packages. */
export const mapsTrackingHelper = {
  logOpenMap: (tracker?: Tracker): void => log(HotelMapsAnalyticsActionKeys.Open, {}, tracker),
  logCloseMap: (tracker?: Tracker): void => log(HotelMapsAnalyticsActionKeys.Close, {}, tracker),
  logPillTap: (internal_hotel_id: number, product_price: string, tracker?: Tracker): void =>
    log(HotelMapsAnalyticsActionKeys.Pill, { internal_hotel_id, product_price }, tracker),
  logViewModeChange: (view_mode: string, tracker?: Tracker): void =>
    log(HotelMapsAnalyticsActionKeys.Satellite, { view_mode }, tracker),
};
