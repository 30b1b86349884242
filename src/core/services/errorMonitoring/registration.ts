import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { type ErrorMonitoring, ErrorMonitoringApi } from './errorMonitoringApi';

const services = {
  [ServiceKeys.ErrorMonitoring]: (): ErrorMonitoring => ErrorMonitoringApi.getInstance(),
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
