import { LocalizedTranslationRepository } from '../../localization/localizedTranslationRepository';
import { APICachedKeyGroupManager } from '../networking/cache/apiCachedKeyGroupManager';
import { networkingClientOptionsBuilder } from '../networking/client/networkingClientOptionsBuilder';
import { NetworkingClientWithCacheFactory } from '../networking/client/networkingClientWithCacheFactory';
import { encryptedKeyValueStorage } from '../networking/storage/encryptedKeyValueStorage';
import { keyValueStorage } from '../networking/storage/keyValueStorage';
import { encryptedAuthenticationTokenProvider } from '../networking/tokens/encryptedAuthenticationTokenProvider';
import { AnalyticsTrackerApi } from '../services/analytics/analyticsTrackerApi';
import { DateToUnixConverter } from '../services/dates/dateToUnixConverter';
import { ErrorMonitoringApi } from '../services/errorMonitoring/errorMonitoringApi';
import { BasicDisplayNameFormatter } from './account/basicDisplayNameFormatter';
import { KestBackendUserAdapter } from './account/kestBackendUserAdapter';
import { KestBackendUserSessionService } from './account/kestBackendUserSessionService';
import { KestContactInfoAdapter } from './account/kestContactInfoAdapter';
import { KestPersonalDetailsAdapter } from './account/kestPersonalDetailsAdapter';
import {
  LocalCountryAddressCountryAdapter,
  LocalCountryPhonePrefixCountryAdapter,
} from './account/localCountryAdapters';
import { LocalResourcesCountryWithPhoneRetriever } from './account/localResourcesCountryWithPhoneRetriever';
import { clearUserAuthenticationState } from './analytics/clearUserAuthenticationState';
import { FirebaseLogoutTracker } from './analytics/firebaseLogoutTracker';
import { SignInUserPropertyTrackerSetter } from './analytics/signInUserPropertyTrackerSetter';
import { UserAuthenticationStoreHandler } from './session/userAuthenticationStoreHandler';
import { encryptedUserStorage } from './storage/encryptedUserStorage';

// The instances that sign-in, sign-out and the account screens share.

export const signInUserPropertyTrackerSetter = new SignInUserPropertyTrackerSetter();

export const apiCachedKeyGroupManager = new APICachedKeyGroupManager(
  keyValueStorage,
  encryptedKeyValueStorage,
);

export const networkingClientWithCache = NetworkingClientWithCacheFactory.make();

export const kestBackendUserSessionService = new KestBackendUserSessionService(
  networkingClientWithCache,
  networkingClientOptionsBuilder,
  encryptedAuthenticationTokenProvider,
);

const translations = new LocalizedTranslationRepository();

export const kestBackendUserAdapter = new KestBackendUserAdapter(
  new KestPersonalDetailsAdapter(new BasicDisplayNameFormatter(translations), new DateToUnixConverter()),
  new KestContactInfoAdapter(
    new LocalResourcesCountryWithPhoneRetriever(translations),
    new LocalCountryAddressCountryAdapter(),
    new LocalCountryPhonePrefixCountryAdapter(),
  ),
);

export const logoutTracker = new FirebaseLogoutTracker(
  AnalyticsTrackerApi.getInstance(),
  ErrorMonitoringApi.getInstance(),
);

export const userAuthenticationStoreHandler = new UserAuthenticationStoreHandler(
  kestBackendUserSessionService,
  apiCachedKeyGroupManager,
  encryptedAuthenticationTokenProvider,
  kestBackendUserAdapter,
  encryptedUserStorage,
  logoutTracker,
  clearUserAuthenticationState,
  ErrorMonitoringApi.getInstance(),
);
