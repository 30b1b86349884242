import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { supportAnalyticsHelper } from './supportAnalyticsHelper';

const services = {
  [ServiceKeys.SupportAnalyticsHelper]: () => supportAnalyticsHelper,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
