import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { AviqorPriceFormatter } from './aviqorPriceFormatter';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.PriceFormatter]: AviqorPriceFormatter;
  }
}

diContainer.register(ServiceKeys.PriceFormatter, () => new AviqorPriceFormatter());
