import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { attributionStore } from '../../core/stores/attributionStore';
import { updateAttributionUserId } from '../../core/user/analytics/updateAttributionUserId';
import { type ConsentAnalyticsHelper, consentAnalyticsHelper } from './analytics/consentAnalyticsHelper';
import {
  type GetAcceptedConsentsForAnalytics,
  getAcceptedConsentsForAnalytics,
} from './analytics/getAcceptedConsentsForAnalytics';
import {
  type GetGivenConsentsForUserProperties,
  getGivenConsentsForUserProperties,
} from './analytics/getGivenConsentsForUserProperties';
import {
  type RecreateAnalyticsWithConsents,
  recreateAnalyticsWithConsents,
} from './analytics/recreateAnalyticsWithConsents';
import { type SolveModifiers, solveModifiers } from './analytics/solveModifiers';
import { type StoreInFirebaseService, storeInFirebaseService } from './analytics/storeInFirebaseService';
import {
  type AttributionAnalyticsHelper,
  attributionAnalyticsHelper,
} from './attribution/attributionAnalyticsHelper';
import { type ClearGclidInfoIfNeeded, clearGclidInfoIfNeeded } from './attribution/clearGclidInfoIfNeeded';
import {
  type GetDeepLinkParamsIfAvailable,
  getDeepLinkParamsIfAvailable,
} from './attribution/getDeepLinkParamsIfAvailable';
import {
  type InitializeAttributionSDK,
  initializeAttributionSDK,
} from './attribution/initializeAttributionSDK';
import {
  type LaunchAttributionTracking,
  launchAttributionTracking,
} from './attribution/launchAttributionTracking';
import { type LoadAttributionUID, loadAttributionUID } from './attribution/loadAttributionUID';
import { type LogAttributionEvent, logAttributionEvent } from './attribution/logAttributionEvent';
import { type SetDeepLinkListener, setDeepLinkListener } from './attribution/setDeepLinkListener';
import {
  type StartAttributionTracking,
  startAttributionTracking,
} from './attribution/startAttributionTracking';
import { type StopAttributionTracking, stopAttributionTracking } from './attribution/stopAttributionTracking';
import {
  type UpdateAttributionConsentModeData,
  updateAttributionConsentModeData,
} from './attribution/updateAttributionConsentModeData';
import {
  type UpdateAttributionMmpParams,
  updateAttributionMmpParams,
} from './attribution/updateAttributionMmpParams';
import { type GetAdaptedGivenConsent, getAdaptedGivenConsent } from './choice/getAdaptedGivenConsent';
import {
  type HandleAppTrackingTransparency,
  handleAppTrackingTransparency,
} from './choice/handleAppTrackingTransparency';
import { type MakeConsentDetails, makeConsentDetails } from './choice/makeConsentDetails';
import { type StoreConsent, storeConsent } from './choice/storeConsent';
import { type UpdateAttributionState, updateAttributionState } from './choice/updateAttributionState';
import { type UpdateConsents, updateConsents } from './choice/updateConsents';
import { type UpdateConsentsTracking, updateConsentsTracking } from './choice/updateConsentsTracking';
import { type UpdateSpecificConsent, updateSpecificConsent } from './choice/updateSpecificConsent';
import { type GetCrmDeviceId, getCrmDeviceId } from './crm/getCrmDeviceId';
import { type GetCrmInstance, getCrmInstance } from './crm/getCrmInstance';
import {
  type NotificationsTrackingHelper,
  notificationsTrackingHelper,
} from './crm/notificationsTrackingHelper';
import { type TrackCrmEvent, trackCrmEvent, trackCustomEmarsysEvent } from './crm/trackCrmEvent';
import { type TrackCrmPurchaseEvent, trackCrmPurchaseEvent } from './crm/trackCrmPurchaseEvent';
import {
  type GetNotificationPermissionState,
  getNotificationPermissionState,
} from './notifications/getNotificationPermissionState';
import { notificationStore } from './notifications/notificationStore';
import {
  type ShouldShowModalForFrequency,
  shouldShowModalForFrequency,
} from './notifications/shouldShowModalForFrequency';
import { type StoreInConsentHubService, storeInConsentHubService } from './sync/storeInConsentHubService';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.SolveModifiers]: SolveModifiers;
    [ServiceKeys.RecreateAnalyticsWithConsents]: RecreateAnalyticsWithConsents;
    [ServiceKeys.HandleAppTrackingTransparency]: HandleAppTrackingTransparency;
    [ServiceKeys.GetGivenConsentsForUserProperties]: GetGivenConsentsForUserProperties;
    [ServiceKeys.ConsentAnalyticsHelper]: ConsentAnalyticsHelper;
    [ServiceKeys.StoreInFirebaseService]: StoreInFirebaseService;
    [ServiceKeys.StoreInConsentHubService]: StoreInConsentHubService;
    [ServiceKeys.MakeConsentDetails]: MakeConsentDetails;
    [ServiceKeys.UpdateAttributionState]: UpdateAttributionState;
    [ServiceKeys.GetAdaptedGivenConsent]: GetAdaptedGivenConsent;
    [ServiceKeys.GetAcceptedConsentsForAnalytics]: GetAcceptedConsentsForAnalytics;
    [ServiceKeys.StoreConsent]: StoreConsent;
    [ServiceKeys.UpdateConsents]: UpdateConsents;
    [ServiceKeys.UpdateConsentsTracking]: UpdateConsentsTracking;
    [ServiceKeys.UpdateSpecificConsent]: UpdateSpecificConsent;

    [ServiceKeys.LogAttributionEvent]: LogAttributionEvent;
    [ServiceKeys.SetDeepLinkListener]: SetDeepLinkListener;
    [ServiceKeys.InitializeAttributionSDK]: InitializeAttributionSDK;
    [ServiceKeys.StartAttributionTracking]: StartAttributionTracking;
    [ServiceKeys.StopAttributionTracking]: StopAttributionTracking;
    [ServiceKeys.LoadAttributionUID]: LoadAttributionUID;
    [ServiceKeys.ClearGclidInfoIfNeeded]: ClearGclidInfoIfNeeded;
    [ServiceKeys.AttributionStore]: typeof attributionStore;
    [ServiceKeys.LaunchAttributionTracking]: LaunchAttributionTracking;
    [ServiceKeys.GetDeepLinkParamsIfAvailable]: GetDeepLinkParamsIfAvailable;
    [ServiceKeys.AttributionAnalyticsHelper]: AttributionAnalyticsHelper;
    [ServiceKeys.UpdateAttributionMmpParams]: UpdateAttributionMmpParams;
    [ServiceKeys.UpdateAttributionConsentModeData]: UpdateAttributionConsentModeData;
    [ServiceKeys.UpdateAttributionUserId]: typeof updateAttributionUserId;

    [ServiceKeys.GetCrmInstance]: GetCrmInstance;
    [ServiceKeys.GetCrmDeviceId]: GetCrmDeviceId;
    [ServiceKeys.TrackEmarsysCustomEvent]: TrackCrmEvent;
    [ServiceKeys.TrackCrmEvent]: TrackCrmEvent;
    [ServiceKeys.TrackCrmPurchaseEvent]: TrackCrmPurchaseEvent;
    [ServiceKeys.NotificationsTrackingHelper]: NotificationsTrackingHelper;
    [ServiceKeys.GetNotificationPermissionState]: GetNotificationPermissionState;
    [ServiceKeys.NotificationStore]: typeof notificationStore;
    [ServiceKeys.ShouldShowModalForFrequency]: ShouldShowModalForFrequency;
  }
}

diContainer.register(ServiceKeys.SolveModifiers, () => solveModifiers);
diContainer.register(ServiceKeys.RecreateAnalyticsWithConsents, () => recreateAnalyticsWithConsents);
diContainer.register(ServiceKeys.HandleAppTrackingTransparency, () => handleAppTrackingTransparency);
diContainer.register(ServiceKeys.GetGivenConsentsForUserProperties, () => getGivenConsentsForUserProperties);
diContainer.register(ServiceKeys.ConsentAnalyticsHelper, () => consentAnalyticsHelper);
diContainer.register(ServiceKeys.StoreInFirebaseService, () => storeInFirebaseService);
diContainer.register(ServiceKeys.StoreInConsentHubService, () => storeInConsentHubService);
diContainer.register(ServiceKeys.MakeConsentDetails, () => makeConsentDetails);
diContainer.register(ServiceKeys.UpdateAttributionState, () => updateAttributionState);
diContainer.register(ServiceKeys.GetAdaptedGivenConsent, () => getAdaptedGivenConsent);
diContainer.register(ServiceKeys.GetAcceptedConsentsForAnalytics, () => getAcceptedConsentsForAnalytics);
diContainer.register(ServiceKeys.StoreConsent, () => storeConsent);
diContainer.register(ServiceKeys.UpdateConsents, () => updateConsents);
diContainer.register(ServiceKeys.UpdateConsentsTracking, () => updateConsentsTracking);
diContainer.register(ServiceKeys.UpdateSpecificConsent, () => updateSpecificConsent);

diContainer.register(ServiceKeys.LogAttributionEvent, () => logAttributionEvent);
diContainer.register(ServiceKeys.SetDeepLinkListener, () => setDeepLinkListener);
diContainer.register(ServiceKeys.InitializeAttributionSDK, () => initializeAttributionSDK);
diContainer.register(ServiceKeys.StartAttributionTracking, () => startAttributionTracking);
diContainer.register(ServiceKeys.StopAttributionTracking, () => stopAttributionTracking);
diContainer.register(ServiceKeys.LoadAttributionUID, () => loadAttributionUID);
diContainer.register(ServiceKeys.ClearGclidInfoIfNeeded, () => clearGclidInfoIfNeeded);
diContainer.register(ServiceKeys.AttributionStore, () => attributionStore);
diContainer.register(ServiceKeys.LaunchAttributionTracking, () => launchAttributionTracking);
diContainer.register(ServiceKeys.GetDeepLinkParamsIfAvailable, () => getDeepLinkParamsIfAvailable);
diContainer.register(ServiceKeys.AttributionAnalyticsHelper, () => attributionAnalyticsHelper);
diContainer.register(ServiceKeys.UpdateAttributionMmpParams, () => updateAttributionMmpParams);
diContainer.register(ServiceKeys.UpdateAttributionConsentModeData, () => updateAttributionConsentModeData);
diContainer.register(ServiceKeys.UpdateAttributionUserId, () => updateAttributionUserId);

diContainer.register(ServiceKeys.GetCrmInstance, () => getCrmInstance);
diContainer.register(ServiceKeys.GetCrmDeviceId, () => getCrmDeviceId);
diContainer.register(ServiceKeys.TrackEmarsysCustomEvent, () => trackCustomEmarsysEvent);
diContainer.register(ServiceKeys.TrackCrmEvent, () => trackCrmEvent);
diContainer.register(ServiceKeys.TrackCrmPurchaseEvent, () => trackCrmPurchaseEvent);
diContainer.register(ServiceKeys.NotificationsTrackingHelper, () => notificationsTrackingHelper);
diContainer.register(ServiceKeys.GetNotificationPermissionState, () => getNotificationPermissionState);
diContainer.register(ServiceKeys.NotificationStore, () => notificationStore);
diContainer.register(ServiceKeys.ShouldShowModalForFrequency, () => shouldShowModalForFrequency);
