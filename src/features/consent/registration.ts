import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { attributionStore } from '../../core/stores/attributionStore';
import { type ConsentState, consentStore } from '../../core/stores/consentStore';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.ConsentStore]: typeof consentStore;
    [ServiceKeys.AttributionStore]: typeof attributionStore;
    [ServiceKeys.RecreateAnalyticsWithConsents]: (state: ConsentState) => void;
  }
}

diContainer.register(ServiceKeys.ConsentStore, () => consentStore);
diContainer.register(ServiceKeys.AttributionStore, () => attributionStore);
