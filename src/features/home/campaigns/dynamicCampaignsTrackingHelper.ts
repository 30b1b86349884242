import { type Analytics, AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';

const log =
  (event_action: 'shown' | 'click') =>
  (type: string, tracker: Pick<Analytics, 'log'> = AnalyticsTrackerApi.getInstance()): void => {
    void tracker.log('campaign_banner', { event_label: type, event_action });
  };

export const dynamicCampaignsTrackingHelper = {
  trackCampaignBannerShown: log('shown'),
  trackCampaignBannerClick: log('click'),
};
