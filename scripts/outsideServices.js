// Which outside services a phone build reaches through their vendors' SDKs. A service without its settings stays played.
// The app's code, the native projects and the list of native modules have to agree, or the app ends at its start: all of
// them go by the same settings, and app.config.ts and react-native.config.js read them here.
const { existsSync } = require('node:fs');
const { join, resolve } = require('node:path');
const { load } = require('@expo/env');

const root = join(__dirname, '..');

const keyFiles = ['EXPO_PUBLIC_FIREBASE_ANDROID_FILE', 'EXPO_PUBLIC_FIREBASE_IOS_FILE'];

const services = {
  Firebase: {
    settings: keyFiles,
    packages: [
      '@react-native-firebase/app',
      '@react-native-firebase/analytics',
      '@react-native-firebase/remote-config',
    ],
  },
  Sentry: { settings: ['EXPO_PUBLIC_SENTRY_DSN'], packages: ['@sentry/react-native'] },
  AppsFlyer: {
    settings: ['EXPO_PUBLIC_APPSFLYER_DEV_KEY', 'EXPO_PUBLIC_APP_STORE_APP_ID'],
    packages: ['react-native-appsflyer'],
  },
};

const told = new Set();

function tellOnce(text) {
  if (!told.has(text)) {
    told.add(text);
    // Tools read the standard output, and silence the console.
    process.stderr.write(`${text}\n`);
  }
}

function readSettings() {
  // Expo's commands have loaded the .env files already, Gradle and CocoaPods haven't.
  load(root, { silent: true });
  for (const name of keyFiles) {
    const path = process.env[name];
    if (path && !existsSync(resolve(root, path))) {
      tellOnce(`${name} names a file that doesn’t exist: ${path}`);
      // So that the app's code doesn't count on it either.
      process.env[name] = '';
    }
  }
}

const missingSettings = ({ settings }) => settings.filter((name) => !process.env[name]);

function isSetUp(name) {
  readSettings();
  return !process.env.EXPO_PUBLIC_SANDBOX && missingSettings(services[name]).length === 0;
}

/** Says why a service stays played. In a sandbox build all of them do. */
function tellMissingSettings() {
  readSettings();
  for (const [name, service] of Object.entries(process.env.EXPO_PUBLIC_SANDBOX ? {} : services)) {
    const missing = missingSettings(service);
    if (missing.length > 0) {
      tellOnce(`${name} is played in phone builds without ${missing.join(' and ')}`);
    }
  }
}

/** Their native parts must not get into the build. */
const getUnusedPackages = () =>
  Object.keys(services).flatMap((name) => (isSetUp(name) ? [] : services[name].packages));

module.exports = { getUnusedPackages, isSetUp, tellMissingSettings };
