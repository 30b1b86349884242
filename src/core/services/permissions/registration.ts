import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { type PermissionHandler, permissionHandler } from './permissionHandler';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.PermissionHandler]: Pick<PermissionHandler, keyof PermissionHandler>;
  }
}

diContainer.register(ServiceKeys.PermissionHandler, () => permissionHandler);
