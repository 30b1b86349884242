import type { IdentityTenant } from '../../platform/identityProvider';
import { businessProfiles } from './businessProfiles';
import { Hosts, SecureAssociatedDomains, SecureSites, SecureSitesQa } from './hosts';
import type { BusinessProfileConfiguration } from './marketVocabulary';

type CallCenterBrand = { country: string; brand: string };

/** What belongs to the brand of a build. */
type BrandAttributes = {
  kestFrontEndBaseUrl: string;
  kestBackendBaseUrl: string;
  appStoreAppId: string;
  appsFlyerDevKey: string;
  appStoreUrl: string;
  playStoreUrl: string;
  appGroupName?: string;
  mapboxKeyAndroid: string;
  mapboxKeyIOS: string;
  mapStyleUrl: string;
  holidayUrl?: string;
  hotelSunriseUrl?: string;
  businessProfiles: readonly BusinessProfileConfiguration[];
  /** JSON text of an address per language, like its twin. */
  flightCartWebViewBaseUrl: string;
  flightCartWebViewQABaseUrl: string;
  googleSignInClientID: string;
  facebookAppID: string;
  /** JSON text of `clientId` and `redirectUri`. */
  appleSignInAndroidConfiguration: string;
  callCenterBrandNameConfiguration: Readonly<Record<string, CallCenterBrand>>;
  auth0EnvParams: { qa: IdentityTenant; prod: IdentityTenant };
  brand: string;
  audience: string;
  areWidgetsSupported: boolean;
  emarsysSandboxAppId: string;
  emarsysProdAppId: Readonly<Record<string, string>>;
  brandForAnalytics: Readonly<Record<string, string>>;
  secureAssociatedDomains: readonly string[];
  secureBaseUrl: Readonly<Record<string, string>>;
};

const hostOf = (address: string) => address.replace('https://', '');

const appStoreAppId = process.env.EXPO_PUBLIC_APP_STORE_APP_ID || '1000000000';
const packageName = 'com.vantoro.app';

// Identifiers of outside services are settings of the build. The placeholders only have the right form.
export const Attributes: BrandAttributes = {
  kestFrontEndBaseUrl: Hosts.secureSite,
  kestBackendBaseUrl: `${Hosts.secureSite}/kest-be/api/v1`,
  appStoreAppId,
  appsFlyerDevKey: process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY || '0000000000000000000000',
  appStoreUrl: `itms-apps://itunes.apple.com/app/id${appStoreAppId}`,
  playStoreUrl: `https://play.google.com/store/apps/details?id=${packageName}`,
  mapboxKeyAndroid: process.env.EXPO_PUBLIC_MAPBOX_KEY_ANDROID || '',
  mapboxKeyIOS: process.env.EXPO_PUBLIC_MAPBOX_KEY_IOS || '',
  mapStyleUrl: process.env.EXPO_PUBLIC_MAP_STYLE_URL || `${Hosts.maps}/styles/city/style.json`,
  businessProfiles,
  flightCartWebViewBaseUrl: JSON.stringify(SecureSites),
  flightCartWebViewQABaseUrl: JSON.stringify(SecureSitesQa),
  googleSignInClientID:
    process.env.EXPO_PUBLIC_GOOGLE_SIGN_IN_CLIENT_ID ||
    '000000000000-00000000000000000000000000000000.apps.googleusercontent.com',
  facebookAppID: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '000000000000000',
  appleSignInAndroidConfiguration: JSON.stringify({
    clientId: `${packageName}.signin`,
    redirectUri: Hosts.webSite,
  }),
  callCenterBrandNameConfiguration: {
    en: { country: 'FR', brand: 'vantoro' },
    fr: { country: 'FR', brand: 'vantoro' },
    it: { country: 'IT', brand: 'pellimar' },
  },
  auth0EnvParams: {
    qa: {
      domain: process.env.EXPO_PUBLIC_AUTH0_QA_DOMAIN || hostOf(Hosts.identityQa),
      clientId: process.env.EXPO_PUBLIC_AUTH0_QA_CLIENT_ID || '00000000000000000000000000000000',
    },
    prod: {
      domain: process.env.EXPO_PUBLIC_AUTH0_DOMAIN || hostOf(Hosts.identity),
      clientId: process.env.EXPO_PUBLIC_AUTH0_CLIENT_ID || '00000000000000000000000000000000',
    },
  },
  brand: 'vantoro',
  audience: Hosts.mobileApi,
  areWidgetsSupported: false,
  emarsysSandboxAppId: process.env.EXPO_PUBLIC_EMARSYS_SANDBOX_APP_ID || 'EMS00-00000',
  emarsysProdAppId: {
    en: process.env.EXPO_PUBLIC_EMARSYS_APP_ID_EN || 'EMS00-00001',
    'en-GB': process.env.EXPO_PUBLIC_EMARSYS_APP_ID_EN_GB || 'EMS00-00002',
    de: process.env.EXPO_PUBLIC_EMARSYS_APP_ID_DE || 'EMS00-00003',
    fr: process.env.EXPO_PUBLIC_EMARSYS_APP_ID_FR || 'EMS00-00004',
    it: process.env.EXPO_PUBLIC_EMARSYS_APP_ID_IT || 'EMS00-00005',
  },
  brandForAnalytics: { en: 'vantoro', it: 'pellimar' },
  secureAssociatedDomains: SecureAssociatedDomains,
  secureBaseUrl: {
    en: SecureSites.en,
    it: SecureSites.it,
    fr: SecureSites.fr,
    de: SecureSites.de,
  },
};
