import { diContainer } from '../core/di/container';
import { ServiceKeys } from '../core/di/serviceKeys';
import { networkStore } from './connectivity/networkStore';

declare module '../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.NetworkStore]: typeof networkStore;
  }
}

diContainer.register(ServiceKeys.NetworkStore, () => networkStore);
