import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { searchStore } from '../../core/stores/searchStore';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.SearchStore]: typeof searchStore;
  }
}

diContainer.register(ServiceKeys.SearchStore, () => searchStore);
