import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { type ErrorMonitoring, ErrorMonitoringApi } from './errorMonitoringApi';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.ErrorMonitoring]: ErrorMonitoring;
  }
}

diContainer.register(ServiceKeys.ErrorMonitoring, () => ErrorMonitoringApi.getInstance());
