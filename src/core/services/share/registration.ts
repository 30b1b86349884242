import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { type NativeShareService, nativeShareService } from './nativeShareService';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.NativeShareService]: Pick<NativeShareService, keyof NativeShareService>;
  }
}

diContainer.register(ServiceKeys.NativeShareService, () => nativeShareService);
