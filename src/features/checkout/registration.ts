import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { flightFunnelStore } from './store/flightFunnelStore';
import {
  type FlightFunnelTrackingHelper,
  flightFunnelTrackingHelper,
} from './store/flightFunnelTrackingHelper';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.FlightFunnelStore]: typeof flightFunnelStore;
    [ServiceKeys.FlightFunnelTrackingHelper]: FlightFunnelTrackingHelper;
  }
}

diContainer.register(ServiceKeys.FlightFunnelStore, () => flightFunnelStore);
diContainer.register(ServiceKeys.FlightFunnelTrackingHelper, () => flightFunnelTrackingHelper);
