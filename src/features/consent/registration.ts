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

const { register } = diContainer;

register(ServiceKeys.SolveModifiers, () => solveModifiers);
register(ServiceKeys.RecreateAnalyticsWithConsents, () => recreateAnalyticsWithConsents);
register(ServiceKeys.HandleAppTrackingTransparency, () => handleAppTrackingTransparency);
register(ServiceKeys.GetGivenConsentsForUserProperties, () => getGivenConsentsForUserProperties);
register(ServiceKeys.ConsentAnalyticsHelper, () => consentAnalyticsHelper);
register(ServiceKeys.StoreInFirebaseService, () => storeInFirebaseService);
register(ServiceKeys.StoreInConsentHubService, () => storeInConsentHubService);
register(ServiceKeys.MakeConsentDetails, () => makeConsentDetails);
register(ServiceKeys.UpdateAttributionState, () => updateAttributionState);
register(ServiceKeys.GetAdaptedGivenConsent, () => getAdaptedGivenConsent);
register(ServiceKeys.GetAcceptedConsentsForAnalytics, () => getAcceptedConsentsForAnalytics);
register(ServiceKeys.StoreConsent, () => storeConsent);
register(ServiceKeys.UpdateConsents, () => updateConsents);
register(ServiceKeys.UpdateConsentsTracking, () => updateConsentsTracking);
register(ServiceKeys.UpdateSpecificConsent, () => updateSpecificConsent);

register(ServiceKeys.LogAttributionEvent, () => logAttributionEvent);
register(ServiceKeys.SetDeepLinkListener, () => setDeepLinkListener);
register(ServiceKeys.InitializeAttributionSDK, () => initializeAttributionSDK);
register(ServiceKeys.StartAttributionTracking, () => startAttributionTracking);
register(ServiceKeys.StopAttributionTracking, () => stopAttributionTracking);
register(ServiceKeys.LoadAttributionUID, () => loadAttributionUID);
register(ServiceKeys.ClearGclidInfoIfNeeded, () => clearGclidInfoIfNeeded);
register(ServiceKeys.AttributionStore, () => attributionStore);
register(ServiceKeys.LaunchAttributionTracking, () => launchAttributionTracking);
register(ServiceKeys.GetDeepLinkParamsIfAvailable, () => getDeepLinkParamsIfAvailable);
register(ServiceKeys.AttributionAnalyticsHelper, () => attributionAnalyticsHelper);
register(ServiceKeys.UpdateAttributionMmpParams, () => updateAttributionMmpParams);
register(ServiceKeys.UpdateAttributionConsentModeData, () => updateAttributionConsentModeData);
register(ServiceKeys.UpdateAttributionUserId, () => updateAttributionUserId);

register(ServiceKeys.GetCrmInstance, () => getCrmInstance);
register(ServiceKeys.GetCrmDeviceId, () => getCrmDeviceId);
register(ServiceKeys.TrackEmarsysCustomEvent, () => trackCustomEmarsysEvent);
register(ServiceKeys.TrackCrmEvent, () => trackCrmEvent);
register(ServiceKeys.TrackCrmPurchaseEvent, () => trackCrmPurchaseEvent);
register(ServiceKeys.NotificationsTrackingHelper, () => notificationsTrackingHelper);
register(ServiceKeys.GetNotificationPermissionState, () => getNotificationPermissionState);
register(ServiceKeys.NotificationStore, () => notificationStore);
register(ServiceKeys.ShouldShowModalForFrequency, () => shouldShowModalForFrequency);
