import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { flashSalesStore } from '../../core/stores/flashSalesStore';

const services = {
  [ServiceKeys.FlashSalesStore]: () => flashSalesStore,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
