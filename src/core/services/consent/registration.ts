import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { consentStore } from '../../stores/consentStore';
import { getConsentDetails } from './getConsentDetails';
import { hasSpecificConsentsInStore } from './hasSpecificConsentsInStore';

const services = {
  [ServiceKeys.ConsentStore]: () => consentStore,
  [ServiceKeys.GetConsentDetails]: () => getConsentDetails,
  [ServiceKeys.HasSpecificConsentsInStore]: () => hasSpecificConsentsInStore,
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
