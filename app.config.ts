import type { ExpoConfig } from 'expo/config';

const BRAND_COLOR = '#0063BE';

const config: ExpoConfig = {
  name: 'Vantoro',
  slug: 'vantoro',
  version: '1.0.0',
  scheme: 'vantoro',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  ios: { bundleIdentifier: 'com.vantoro.app', supportsTablet: false, buildNumber: '100' },
  android: {
    package: 'com.vantoro.app',
    versionCode: 100,
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/monochrome-icon.png',
      backgroundColor: BRAND_COLOR,
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    ['./scripts/withRootComponentName.js', { name: 'MobileApp' }],
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 180, backgroundColor: BRAND_COLOR }],
    'expo-mail-composer',
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'With your permission we show you offers that suit you, in other apps too.' },
    ],
  ],
};

export default config;
