import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { type DispatchLink, dispatchLink } from './dispatchLink';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.DispatchLink]: DispatchLink;
  }
}

diContainer.register(ServiceKeys.DispatchLink, () => dispatchLink);
