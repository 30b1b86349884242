import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import {
  type FlightFunnelTrackingHelper,
  flightFunnelTrackingHelper,
} from './store/flightFunnelTrackingHelper';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.FlightFunnelTrackingHelper]: FlightFunnelTrackingHelper;
  }
}

diContainer.register(ServiceKeys.FlightFunnelTrackingHelper, () => flightFunnelTrackingHelper);
