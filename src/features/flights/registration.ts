import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { flightStore } from '../../core/stores/flightStore';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.FlightStore]: typeof flightStore;
  }
}

diContainer.register(ServiceKeys.FlightStore, () => flightStore);
