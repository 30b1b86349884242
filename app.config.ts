import type { ExpoConfig } from 'expo/config';
import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins';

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
    'expo-mail-composer',
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'With your permission we show you offers that suit you, in other apps too.' },
    ],
  ],
};

/** Lets the native shells ask for the root component by the name under which src/app/registerApp.ts registers it. */
const withRootComponentName: ConfigPlugin<string> = (shell, name) => {
  const rename = (source: string) => {
    const renamed = source.replace(
      /(withModuleName: |getMainComponentName\(\): String = )"main"/,
      `$1"${name}"`,
    );
    if (renamed === source) {
      throw new Error('The native template names its root component in another way than expected');
    }
    return renamed;
  };
  const withIosName = withAppDelegate(shell, (file) => {
    file.modResults.contents = rename(file.modResults.contents);
    return file;
  });
  return withMainActivity(withIosName, (file) => {
    file.modResults.contents = rename(file.modResults.contents);
    return file;
  });
};

export default withRootComponentName(config, 'MobileApp');
