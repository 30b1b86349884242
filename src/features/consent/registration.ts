import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { attributionStore } from '../../core/stores/attributionStore';
import { type ConsentState, consentStore } from '../../core/stores/consentStore';
import { updateAttributionUserId } from '../../core/user/analytics/updateAttributionUserId';
import { type LogAttributionEvent, logAttributionEvent } from './attribution/logAttributionEvent';
import {
  type TrackCrmEvent,
  type TrackCrmPurchaseEvent,
  trackCrmPurchaseEvent,
} from './crm/trackCrmPurchaseEvent';
import { type GetConsentDetails, getConsentDetails } from './getConsentDetails';
import { type HasSpecificConsentsInStore, hasSpecificConsentsInStore } from './hasSpecificConsentsInStore';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.ConsentStore]: typeof consentStore;
    [ServiceKeys.AttributionStore]: typeof attributionStore;
    [ServiceKeys.GetConsentDetails]: GetConsentDetails;
    [ServiceKeys.HasSpecificConsentsInStore]: HasSpecificConsentsInStore;
    [ServiceKeys.UpdateAttributionUserId]: typeof updateAttributionUserId;
    [ServiceKeys.LogAttributionEvent]: LogAttributionEvent;
    [ServiceKeys.TrackCrmEvent]: TrackCrmEvent;
    [ServiceKeys.TrackCrmPurchaseEvent]: TrackCrmPurchaseEvent;
    [ServiceKeys.RecreateAnalyticsWithConsents]: (state: ConsentState) => void;
  }
}

diContainer.register(ServiceKeys.ConsentStore, () => consentStore);
diContainer.register(ServiceKeys.AttributionStore, () => attributionStore);
diContainer.register(ServiceKeys.GetConsentDetails, () => getConsentDetails);
diContainer.register(ServiceKeys.HasSpecificConsentsInStore, () => hasSpecificConsentsInStore);
diContainer.register(ServiceKeys.UpdateAttributionUserId, () => updateAttributionUserId);
diContainer.register(ServiceKeys.LogAttributionEvent, () => logAttributionEvent);
// There is no CRM service yet that could take the events.
diContainer.register(ServiceKeys.TrackCrmEvent, () => async () => undefined);
diContainer.register(ServiceKeys.TrackCrmPurchaseEvent, () => trackCrmPurchaseEvent);
