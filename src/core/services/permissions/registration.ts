import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { permissionHandler } from './permissionHandler';

const services = {
  [ServiceKeys.PermissionHandler]: () => permissionHandler,
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
