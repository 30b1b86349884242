import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { attributionStore } from '../../core/stores/attributionStore';
import { updateAttributionUserId } from '../../core/user/analytics/updateAttributionUserId';
import { consentAnalyticsHelper } from './analytics/consentAnalyticsHelper';
import { getAcceptedConsentsForAnalytics } from './analytics/getAcceptedConsentsForAnalytics';
import { getGivenConsentsForUserProperties } from './analytics/getGivenConsentsForUserProperties';
import { recreateAnalyticsWithConsents } from './analytics/recreateAnalyticsWithConsents';
import { solveModifiers } from './analytics/solveModifiers';
import { storeInFirebaseService } from './analytics/storeInFirebaseService';
import { attributionAnalyticsHelper } from './attribution/attributionAnalyticsHelper';
import { clearGclidInfoIfNeeded } from './attribution/clearGclidInfoIfNeeded';
import { getDeepLinkParamsIfAvailable } from './attribution/getDeepLinkParamsIfAvailable';
import { initializeAttributionSDK } from './attribution/initializeAttributionSDK';
import { launchAttributionTracking } from './attribution/launchAttributionTracking';
import { loadAttributionUID } from './attribution/loadAttributionUID';
import { logAttributionEvent } from './attribution/logAttributionEvent';
import { setDeepLinkListener } from './attribution/setDeepLinkListener';
import { startAttributionTracking } from './attribution/startAttributionTracking';
import { stopAttributionTracking } from './attribution/stopAttributionTracking';
import { updateAttributionConsentModeData } from './attribution/updateAttributionConsentModeData';
import { updateAttributionMmpParams } from './attribution/updateAttributionMmpParams';
import { getAdaptedGivenConsent } from './choice/getAdaptedGivenConsent';
import { handleAppTrackingTransparency } from './choice/handleAppTrackingTransparency';
import { makeConsentDetails } from './choice/makeConsentDetails';
import { storeConsent } from './choice/storeConsent';
import { updateAttributionState } from './choice/updateAttributionState';
import { updateConsents } from './choice/updateConsents';
import { updateConsentsTracking } from './choice/updateConsentsTracking';
import { updateSpecificConsent } from './choice/updateSpecificConsent';
import { getCrmDeviceId } from './crm/getCrmDeviceId';
import { getCrmInstance } from './crm/getCrmInstance';
import { notificationsTrackingHelper } from './crm/notificationsTrackingHelper';
import { trackCrmEvent, trackCustomEmarsysEvent } from './crm/trackCrmEvent';
import { trackCrmPurchaseEvent } from './crm/trackCrmPurchaseEvent';
import { getNotificationPermissionState } from './notifications/getNotificationPermissionState';
import { notificationStore } from './notifications/notificationStore';
import { shouldShowModalForFrequency } from './notifications/shouldShowModalForFrequency';
import { storeInConsentHubService } from './sync/storeInConsentHubService';

const services = {
  [ServiceKeys.SolveModifiers]: () => solveModifiers,
  [ServiceKeys.RecreateAnalyticsWithConsents]: () => recreateAnalyticsWithConsents,
  [ServiceKeys.HandleAppTrackingTransparency]: () => handleAppTrackingTransparency,
  [ServiceKeys.GetGivenConsentsForUserProperties]: () => getGivenConsentsForUserProperties,
  [ServiceKeys.ConsentAnalyticsHelper]: () => consentAnalyticsHelper,
  [ServiceKeys.StoreInFirebaseService]: () => storeInFirebaseService,
  [ServiceKeys.StoreInConsentHubService]: () => storeInConsentHubService,
  [ServiceKeys.MakeConsentDetails]: () => makeConsentDetails,
  [ServiceKeys.UpdateAttributionState]: () => updateAttributionState,
  [ServiceKeys.GetAdaptedGivenConsent]: () => getAdaptedGivenConsent,
  [ServiceKeys.GetAcceptedConsentsForAnalytics]: () => getAcceptedConsentsForAnalytics,
  [ServiceKeys.StoreConsent]: () => storeConsent,
  [ServiceKeys.UpdateConsents]: () => updateConsents,
  [ServiceKeys.UpdateConsentsTracking]: () => updateConsentsTracking,
  [ServiceKeys.UpdateSpecificConsent]: () => updateSpecificConsent,

  [ServiceKeys.LogAttributionEvent]: () => logAttributionEvent,
  [ServiceKeys.SetDeepLinkListener]: () => setDeepLinkListener,
  [ServiceKeys.InitializeAttributionSDK]: () => initializeAttributionSDK,
  [ServiceKeys.StartAttributionTracking]: () => startAttributionTracking,
  [ServiceKeys.StopAttributionTracking]: () => stopAttributionTracking,
  [ServiceKeys.LoadAttributionUID]: () => loadAttributionUID,
  [ServiceKeys.ClearGclidInfoIfNeeded]: () => clearGclidInfoIfNeeded,
  [ServiceKeys.AttributionStore]: () => attributionStore,
  [ServiceKeys.LaunchAttributionTracking]: () => launchAttributionTracking,
  [ServiceKeys.GetDeepLinkParamsIfAvailable]: () => getDeepLinkParamsIfAvailable,
  [ServiceKeys.AttributionAnalyticsHelper]: () => attributionAnalyticsHelper,
  [ServiceKeys.UpdateAttributionMmpParams]: () => updateAttributionMmpParams,
  [ServiceKeys.UpdateAttributionConsentModeData]: () => updateAttributionConsentModeData,
  [ServiceKeys.UpdateAttributionUserId]: () => updateAttributionUserId,

  [ServiceKeys.GetCrmInstance]: () => getCrmInstance,
  [ServiceKeys.GetCrmDeviceId]: () => getCrmDeviceId,
  [ServiceKeys.TrackEmarsysCustomEvent]: () => trackCustomEmarsysEvent,
  [ServiceKeys.TrackCrmEvent]: () => trackCrmEvent,
  [ServiceKeys.TrackCrmPurchaseEvent]: () => trackCrmPurchaseEvent,
  [ServiceKeys.NotificationsTrackingHelper]: () => notificationsTrackingHelper,
  [ServiceKeys.GetNotificationPermissionState]: () => getNotificationPermissionState,
  [ServiceKeys.NotificationStore]: () => notificationStore,
  [ServiceKeys.ShouldShowModalForFrequency]: () => shouldShowModalForFrequency,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
