import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { type Analytics, AnalyticsTrackerApi } from './analyticsTrackerApi';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.AnalyticsTrackerApi]: Analytics;
  }
}

diContainer.register(ServiceKeys.AnalyticsTrackerApi, () => AnalyticsTrackerApi.getInstance());
