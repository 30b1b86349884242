import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { AnalyticsTrackerApi } from './analyticsTrackerApi';

const services = {
  [ServiceKeys.AnalyticsTrackerApi]: () => AnalyticsTrackerApi.getInstance(),
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
