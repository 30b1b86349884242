import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Vantoro',
  slug: 'vantoro',
  version: '1.0.0',
  scheme: 'vantoro',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier: 'com.vantoro.app', supportsTablet: false, buildNumber: '100' },
  android: { package: 'com.vantoro.app', versionCode: 100 },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    'expo-mail-composer',
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'With your permission we show you offers that suit you, in other apps too.' },
    ],
  ],
};

export default config;
