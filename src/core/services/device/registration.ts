import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { type LocalDeviceUtility, localDeviceUtility } from './localDeviceUtility';
import { type LocalNetworkUtility, localNetworkUtility } from './localNetworkUtility';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.LocalDeviceUtility]: LocalDeviceUtility;
    [ServiceKeys.NetworkUtility]: LocalNetworkUtility;
  }
}

diContainer.register(ServiceKeys.LocalDeviceUtility, () => localDeviceUtility);
diContainer.register(ServiceKeys.NetworkUtility, () => localNetworkUtility);
