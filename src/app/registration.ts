import { type Bound, diContainer } from '../core/di/container';
import { ServiceKeys } from '../core/di/serviceKeys';
import { networkStore } from './connectivity/networkStore';

const services = {
  [ServiceKeys.NetworkStore]: () => networkStore,
};

declare module '../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
