import type { AnalyticsParameters } from '../../../core/services/analytics/analyticsTracker';
import { type Analytics, AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import type { AttributionData } from '../../../platform/installAttribution';
import { splitAndDecodeUrlParams } from './splitAndDecodeUrlParams';

type Log = Pick<Analytics, 'log'>;

export const AttributionAnalyticsKeys = {
  AppOpen: 'mmp_app_open',
  AttributionSDKInit: 'attribution_sdk_init',
  AttributionSDKStart: 'attribution_sdk_start',
  AttributionSDKStop: 'attribution_sdk_stop',
} as const;

const shared = () => AnalyticsTrackerApi.getInstance();

/** What product analytics learn of install attribution. */
export const attributionAnalyticsHelper = {
  logAppOpen(data: AttributionData, analytics: Log = shared()): void {
    const parameters = { mmp_link: data.link, ...splitAndDecodeUrlParams(data) };
    void analytics.log(AttributionAnalyticsKeys.AppOpen, parameters);
  },

  logAttributionSdkInit(analytics: Log = shared()): void {
    void analytics.log(AttributionAnalyticsKeys.AttributionSDKInit);
  },

  logAttributionSdkStart(analytics: Log = shared()): void {
    void analytics.log(AttributionAnalyticsKeys.AttributionSDKStart);
  },

  logAttributionSdkStop(analytics: Log = shared()): void {
    void analytics.log(AttributionAnalyticsKeys.AttributionSDKStop);
  },

  /** While the attribution service isn't running, its events go here. */
  logAttributionEventWithoutSDK(name: string, values?: AnalyticsParameters, analytics: Log = shared()): void {
    void analytics.log(name, values);
  },
};

export type AttributionAnalyticsHelper = typeof attributionAnalyticsHelper;
