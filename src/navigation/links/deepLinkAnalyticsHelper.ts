import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { Analytics } from '../../core/services/analytics/analyticsTrackerApi';
import type { LinkParameters } from './linkPathTypesKeys';
import { parseUri } from './uri';

export const DeepLinkEventAnalyticsKeys = {
  LinkOpen: 'link_open',
  LinkNotRecognized: 'dynamic_link_not_recognized',
} as const;

type Log = Pick<Analytics, 'log'>;

export const deepLinkAnalyticsHelper = {
  logOpenLink: withDependencies((analytics: Log, link: string, params?: LinkParameters): void => {
    void analytics.log(DeepLinkEventAnalyticsKeys.LinkOpen, {
      deeplink_url: link,
      app_screen_name: parseUri(link).path,
      ...(params ? { additional_params: JSON.stringify(params) } : {}),
    });
  }, ServiceKeys.AnalyticsTrackerApi),
  logLinkNotRecognized: withDependencies((analytics: Log, source: string): void => {
    void analytics.log(DeepLinkEventAnalyticsKeys.LinkNotRecognized, { dynamic_link_source: source });
  }, ServiceKeys.AnalyticsTrackerApi),
};
