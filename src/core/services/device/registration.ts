import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { localDeviceUtility } from './localDeviceUtility';
import { localNetworkUtility } from './localNetworkUtility';

const services = {
  [ServiceKeys.LocalDeviceUtility]: () => localDeviceUtility,
  [ServiceKeys.NetworkUtility]: () => localNetworkUtility,
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
