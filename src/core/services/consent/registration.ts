import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { consentStore } from '../../stores/consentStore';
import { type GetConsentDetails, getConsentDetails } from './getConsentDetails';
import { type HasSpecificConsentsInStore, hasSpecificConsentsInStore } from './hasSpecificConsentsInStore';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.ConsentStore]: typeof consentStore;
    [ServiceKeys.GetConsentDetails]: GetConsentDetails;
    [ServiceKeys.HasSpecificConsentsInStore]: HasSpecificConsentsInStore;
  }
}

diContainer.register(ServiceKeys.ConsentStore, () => consentStore);
diContainer.register(ServiceKeys.GetConsentDetails, () => getConsentDetails);
diContainer.register(ServiceKeys.HasSpecificConsentsInStore, () => hasSpecificConsentsInStore);
