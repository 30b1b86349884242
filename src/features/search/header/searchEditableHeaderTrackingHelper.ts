import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';

export const SearchEditableHeaderTrackingAction = { Click: 'click', Close: 'close' } as const;
type Action = (typeof SearchEditableHeaderTrackingAction)[keyof typeof SearchEditableHeaderTrackingAction];

export const searchEditableHeaderTrackingHelper = withDependencies((analytics: Pick<Analytics, 'log'>) => {
  const trackAs =
    (event_action: Action) =>
    (appSearchId = ''): void => {
      analytics.log('search_header', { appSearchId, event_action });
    };
  return {
    trackOpen: trackAs(SearchEditableHeaderTrackingAction.Click),
    trackClose: trackAs(SearchEditableHeaderTrackingAction.Close),
  };
}, ServiceKeys.AnalyticsTrackerApi);
