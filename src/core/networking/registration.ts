import { diContainer } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import { KeyValueStorage } from './storage/keyValueStorage';

declare module '../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.KeyValueStorage]: KeyValueStorage;
  }
}

diContainer.register(ServiceKeys.KeyValueStorage, () => new KeyValueStorage());
