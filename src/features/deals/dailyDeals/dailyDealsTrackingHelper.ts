import { type Analytics, AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';

export const DailyDealsTrackingEventKeys = {
  PageShown: 'daily_offer_carousel_page_shown',
  OriginChanged: 'daily_offer_carousel_origin_changed',
  Refreshed: 'daily_offer_carousel_refreshed',
  Tap: 'daily_offer_tap',
} as const;

type Tracker = Pick<Analytics, 'log'>;

type ShownDeal = {
  searchID?: string;
  originName?: string;
  destinationName: string;
  length_of_stay?: number;
  /** A month such as "2030-06". */
  period: string;
  price?: number;
  user_currency?: string;
  pos: number;
  response_code?: string;
  total_offers: number;
};

/** Nobody waits for these: a tracker that fails costs its event and nothing else. */
export const dailyDealsTrackingHelper = {
  logPageShown: (deal: ShownDeal, tracker: Tracker = AnalyticsTrackerApi.getInstance()): void =>
    send(tracker, DailyDealsTrackingEventKeys.PageShown, { ...deal, product_category: 'dp' }),

  logOriginChanged: (
    searchID: string | undefined,
    oldOriginName: string | undefined,
    newOriginName: string,
    tracker: Tracker = AnalyticsTrackerApi.getInstance(),
  ): void =>
    send(tracker, DailyDealsTrackingEventKeys.OriginChanged, { oldOriginName, newOriginName, searchID }),

  logRefreshed: (
    searchID: string | undefined,
    originName: string | undefined,
    tracker: Tracker = AnalyticsTrackerApi.getInstance(),
  ): void => send(tracker, DailyDealsTrackingEventKeys.Refreshed, { originName, searchID }),

  logTap: (ab_testing: string, tracker: Tracker = AnalyticsTrackerApi.getInstance()): void =>
    send(tracker, DailyDealsTrackingEventKeys.Tap, { ab_testing }),
};

function send(tracker: Tracker, ...event: Parameters<Tracker['log']>): void {
  tracker.log(...event).catch(() => undefined);
}
