import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { AviqorPriceFormatter } from './aviqorPriceFormatter';

const services = {
  [ServiceKeys.PriceFormatter]: () => new AviqorPriceFormatter(),
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
