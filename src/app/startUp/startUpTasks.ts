import { firebaseRemoteConfigurationInitializer } from '../../core/config/firebaseRemoteConfigurationInitializer';
import { encryptedAuthenticationTokenProvider } from '../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import { analyticsDefaultParametersSetter } from '../../core/services/analytics/analyticsDefaultParametersSetter';
import { localNetworkUtility } from '../../core/services/device/localNetworkUtility';
import { ErrorMonitoringApi } from '../../core/services/errorMonitoring/errorMonitoringApi';
import { userStore } from '../../core/stores/userStore';
import { trackUserAuthenticationState } from '../../core/user/analytics/trackUserAuthenticationState';
import { getValidCredentials } from '../../core/user/session/getValidCredentials';
import { setTravelBuddies } from '../../core/user/session/setTravelBuddies';
import { signOut } from '../../core/user/session/signOut';
import { trelmoDistributedSessionService } from '../../core/user/session/trelmoDistributedSessionService';
import { encryptedUserStorage } from '../../core/user/storage/encryptedUserStorage';
import { notificationsTrackingHelper } from '../../features/consent/crm/notificationsTrackingHelper';
import { syncCrmEnvironment } from '../../features/consent/crm/syncCrmEnvironment';
import { appStore } from '../../features/home/appStore';
import { storeRatingHelper } from '../../features/home/storeRating/storeRatingHelper';
import { widgetAnalyticsTracker } from '../../features/trips/widgets/widgetAnalyticsTracker';
import { registerNavigationListeners } from '../../navigation/links/registerNavigationListeners';
import { AnalyticsLoader } from './analyticsLoader';
import { AnalyticsWithRemoteValuesLoader } from './analyticsWithRemoteValuesLoader';
import { NavigationListenersLoader } from './navigationListenersLoader';
import { prefetchTripsInTime } from './prefetchTripsInTime';
import { SessionLoader } from './sessionLoader';
import { trackABTestingConfiguration } from './trackABTestingConfiguration';
import { UserLoader } from './userLoader';
import { UserSessionRefresher } from './userSessionRefresher';

const errorMonitoring = ErrorMonitoringApi.getInstance();

const userSessionRefresher = new UserSessionRefresher(
  encryptedAuthenticationTokenProvider,
  encryptedUserStorage,
  userStore,
  setTravelBuddies,
  prefetchTripsInTime,
  getValidCredentials,
  signOut,
);

// Made once: some of them run again when the connection comes back.
export const sessionLoader = new SessionLoader(
  userSessionRefresher,
  trelmoDistributedSessionService,
  firebaseRemoteConfigurationInitializer,
  syncCrmEnvironment,
  localNetworkUtility,
  errorMonitoring,
);
export const userLoader = new UserLoader(userSessionRefresher, errorMonitoring);
export const navigationListenersLoader = new NavigationListenersLoader(
  registerNavigationListeners,
  errorMonitoring,
);
export const analyticsLoader = new AnalyticsLoader(
  trackUserAuthenticationState,
  analyticsDefaultParametersSetter,
  widgetAnalyticsTracker,
  notificationsTrackingHelper,
  errorMonitoring,
);
export const analyticsWithRemoteValuesLoader = new AnalyticsWithRemoteValuesLoader(
  appStore,
  storeRatingHelper,
  trackABTestingConfiguration,
  errorMonitoring,
);
