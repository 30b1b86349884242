import { diContainer } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import { userStore } from '../stores/userStore';

declare module '../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.UserStore]: typeof userStore;
  }
}

diContainer.register(ServiceKeys.UserStore, () => userStore);
