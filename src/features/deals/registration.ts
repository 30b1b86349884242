import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { flashSalesStore } from '../../core/stores/flashSalesStore';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.FlashSalesStore]: typeof flashSalesStore;
  }
}

diContainer.register(ServiceKeys.FlashSalesStore, () => flashSalesStore);
