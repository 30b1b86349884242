import './hotel/registration';
import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { flightFunnelTrackingHelper } from '../flights/tracking/flightFunnelTrackingHelper';
import { flightFunnelStore } from './store/flightFunnelStore';

const services = {
  [ServiceKeys.FlightFunnelStore]: () => flightFunnelStore,
  [ServiceKeys.FlightFunnelTrackingHelper]: () => flightFunnelTrackingHelper,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
