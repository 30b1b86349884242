import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { buildFlightResultParams } from './buildFlightResultParams';
import { type DispatchLink, dispatchLink } from './dispatchLink';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.BuildFlightResultParams]: typeof buildFlightResultParams;
    [ServiceKeys.DispatchLink]: DispatchLink;
  }
}

diContainer.register(ServiceKeys.BuildFlightResultParams, () => buildFlightResultParams);
diContainer.register(ServiceKeys.DispatchLink, () => dispatchLink);
