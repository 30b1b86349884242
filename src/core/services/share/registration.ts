import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { nativeShareService } from './nativeShareService';

const services = {
  [ServiceKeys.NativeShareService]: () => nativeShareService,
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
