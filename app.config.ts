import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { isSetUp, tellMissingSettings } from './scripts/outsideServices';
import { namePurposes, permissionQuestions } from './scripts/permissionQuestions';
import { SecureAssociatedDomains } from './src/core/config/hosts';
import { targetedLanguages } from './src/localization/languages';
import { appIdentity } from './src/platform/appIdentity';

type Plugins = NonNullable<ExpoConfig['plugins']>;

const { name, version, buildNumber, bundleId } = appIdentity;
const BRAND_COLOR = '#0063BE';

/** Links to these sites may open the app: a booking's page, and the attribution service's short links. */
const bookingHosts = SecureAssociatedDomains.map((site) => new URL(site).host);
const shortLinkHost = process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN || 'go.vantoro.example';

/** What the app itself collects: for an account and for bookings. The vendors' SDKs bring declarations of their own. */
const collectedData = ['Name', 'EmailAddress', 'PhoneNumber', 'UserID', 'PurchaseHistory'];

/** Functions that React Native calls, and Apple's code of the reason. */
const declaredFunctions = { FileTimestamp: 'C617.1', SystemBootTime: '35F9.1', UserDefaults: 'CA92.1' };

const firebase = isSetUp('Firebase')
  ? {
      ios: { googleServicesFile: process.env.EXPO_PUBLIC_FIREBASE_IOS_FILE },
      android: { googleServicesFile: process.env.EXPO_PUBLIC_FIREBASE_ANDROID_FILE },
      plugins: [
        ['@react-native-firebase/app', { ios: { disableSPM: true } }],
        ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
        [
          'expo-build-properties',
          {
            ios: {
              useFrameworks: 'static',
              forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBRemoteConfig'],
            },
          },
        ],
      ] satisfies Plugins,
    }
  : undefined;

/** It uploads what makes a release's errors readable, and without the token the release fails. */
const sentryUpload: Plugins =
  isSetUp('Sentry') && process.env.SENTRY_AUTH_TOKEN
    ? [
        [
          '@sentry/react-native',
          { organization: process.env.SENTRY_ORG, project: process.env.SENTRY_PROJECT },
        ],
      ]
    : [];

/** Only with it the app tracks travellers across apps, and asks whether it may. */
const isTracking = isSetUp('AppsFlyer');
const tracking: Plugins = isTracking ? ['react-native-appsflyer', 'expo-tracking-transparency'] : [];

/** A sandbox on this machine has no certificate, and Android wouldn't speak to it. */
const plainSandbox: Plugins = process.env.EXPO_PUBLIC_SANDBOX?.startsWith('http:')
  ? [['expo-build-properties', { android: { usesCleartextTraffic: true } }]]
  : [];

const askedIn = Object.entries(permissionQuestions).map(([language, texts]) => [
  language,
  { ios: namePurposes(texts, isTracking) },
]);

tellMissingSettings();

const config: ExpoConfig = {
  name,
  slug: 'vantoro',
  version,
  // The first one brings travellers back from signing in; the home-screen widgets use the other.
  scheme: ['vantoro', 'cvtwidget'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  locales: Object.fromEntries(askedIn),
  ios: {
    bundleIdentifier: bundleId,
    supportsTablet: false,
    buildNumber: String(buildNumber),
    associatedDomains: [...bookingHosts, shortLinkHost].map((host) => `applinks:${host}`),
    privacyManifests: {
      // Whoever tracks has to name its domains: the SDK's own declaration does both.
      NSPrivacyTracking: false,
      NSPrivacyCollectedDataTypes: collectedData.map((type) => ({
        NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
        NSPrivacyCollectedDataTypeLinked: true,
        NSPrivacyCollectedDataTypeTracking: false,
        NSPrivacyCollectedDataTypePurposes: ['NSPrivacyCollectedDataTypePurposeAppFunctionality'],
      })),
      NSPrivacyAccessedAPITypes: Object.entries(declaredFunctions).map(([type, reason]) => ({
        NSPrivacyAccessedAPIType: `NSPrivacyAccessedAPICategory${type}`,
        NSPrivacyAccessedAPITypeReasons: [reason],
      })),
    },
    infoPlist: {
      ...namePurposes(permissionQuestions.en, isTracking),
      // Else the phone's settings offer the app's languages only to those who have set up several.
      UIPrefersShowingLanguageSettings: true,
      // A new phone gets the favourites, tour plans and recent searches of the old one.
      RCTAsyncStorageExcludeFromBackup: false,
    },
    ...firebase?.ios,
  },
  android: {
    package: bundleId,
    versionCode: buildNumber,
    // What the template and libraries ask for, and this app never uses.
    blockedPermissions: [
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      ...(isTracking ? [] : ['com.google.android.gms.permission.AD_ID']),
    ],
    // Hosts and paths of one filter go together in every combination, so the short links have their own.
    intentFilters: [
      bookingHosts.map((host) => ({ scheme: 'https', host, pathPrefix: '/account/orders' })),
      [{ scheme: 'https', host: shortLinkHost }],
    ].map((data) => ({ action: 'VIEW', autoVerify: true, category: ['BROWSABLE', 'DEFAULT'], data })),
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/monochrome-icon.png',
      backgroundColor: BRAND_COLOR,
    },
    ...firebase?.android,
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    ['./scripts/withRootComponentName.js', { name: 'MobileApp' }],
    ['./scripts/withLinkSchemes.js', { schemes: ['tel', 'mailto'] }],
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 180, backgroundColor: BRAND_COLOR }],
    'expo-mail-composer',
    '@maplibre/maplibre-react-native',
    ['expo-calendar', { remindersPermission: false }],
    '@config-plugins/react-native-pdf',
    // So that the phone's settings offer the app's languages. Android would throw away the screens, and a payment's page
    // with them, when another is chosen. The app begins anew by itself: src/app/restartInNewLanguage.ts.
    [
      'expo-localization',
      { supportedLocales: [...targetedLanguages], allowDynamicLocaleChangesAndroid: true },
    ],
    // Keeps secrets out of Android's backup.
    ['expo-secure-store', { faceIDPermission: false }],
    './scripts/withOwnBackupRules.js',
    './scripts/withWebDownloads.js',
    ...tracking,
    ...plainSandbox,
    ...(firebase?.plugins ?? []),
    ...sentryUpload,
  ],
};

export default config;
