// Makes the native projects without any outside service and with all of them, and reads what got in.
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fail, root, runExpo } from '../../scripts/lib/project.mjs';
import { buildSettings } from './placeholderSettings.mjs';

const TEMPLATE = join(root, 'scripts', 'expo-template-bare-minimum-56.0.9.tgz');

const read = (path) => readFileSync(join(root, path), 'utf8');
const find = (text, pattern) => Array.from(text.matchAll(pattern), ([, found]) => found).sort();

/** The vendors' packages whose native parts the builds would take. */
function getNativeParts(platform, settings) {
  const { stdout } = spawnSync(
    process.execPath,
    [
      join(root, 'node_modules', 'expo-modules-autolinking', 'bin', 'expo-modules-autolinking.js'),
      ...['react-native-config', '--json', '--platform', platform],
    ],
    { cwd: root, encoding: 'utf8', env: { ...process.env, ...settings } },
  );
  return Object.keys(JSON.parse(stdout).dependencies).filter((name) =>
    /firebase|sentry|appsflyer/.test(name),
  );
}

/** What a new phone gets of the app, or doesn't. */
function readBackupRules(manifest, attribute, section) {
  const [file] = find(manifest, new RegExp(`android:${attribute}="@xml/(\\w+)"`, 'g'));
  const [rules = ''] = find(
    read(`android/app/src/main/res/xml/${file}.xml`),
    new RegExp(`<${section}>(.*?)</${section}>`, 'gs'),
  );
  return find(rules, /<(\w+ domain="\w+" path="[^"]+")\/>/g);
}

function readProjects(settings) {
  // Anew, and once more over what is there.
  for (const options of [['--clean'], []]) {
    if (runExpo(['prebuild', '--no-install', '--template', TEMPLATE, ...options], settings) !== 0) {
      fail('The native projects could not be made.');
    }
  }
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const plist = read('ios/Vantoro/Info.plist');
  const delegate = read('ios/Vantoro/AppDelegate.swift');
  const keyFiles = ['android/app/google-services.json', 'ios/Vantoro/GoogleService-Info.plist'];
  return {
    nativeParts: { android: getNativeParts('android', settings), ios: getNativeParts('ios', settings) },
    keyFiles: keyFiles.filter((path) => existsSync(join(root, path))),
    startsFirebase: delegate.includes('FirebaseApp.configure()'),
    passesLinksToAppsFlyer: delegate.includes('AppsFlyerAttribution'),
    hasGoogleServices: read('android/app/build.gradle').includes('com.google.gms.google-services'),
    frameworks: JSON.parse(read('ios/Podfile.properties.json'))['ios.useFrameworks'],
    isFirebaseWithoutAdvertising: read('ios/Podfile').includes(
      '$RNFirebaseAnalyticsWithoutAdIdSupport = true',
    ),
    permissions: find(manifest, /<uses-permission android:name="([^"]+)"\/>/g),
    lastToAskForDownloads: find(manifest, /WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="(\d+)"/g),
    questions: find(plist, /<key>NS(\w+)UsageDescription<\/key>/g),
    germanQuestions: find(
      read('ios/Vantoro/Supporting/de.lproj/InfoPlist.strings'),
      /^NS(\w+)UsageDescription/gm,
    ),
    // A release ends with an error on a text that Android has in a translation only.
    germanTextsOfAndroid: find(
      read('android/app/src/main/res/values-b+de/strings.xml'),
      /<string name="([^"]+)/g,
    ),
    languages: {
      android: find(
        read('android/app/src/main/res/xml/locales_config.xml'),
        /<locale android:name="([^"]+)"/g,
      ),
      ios: find(
        /<key>CFBundleLocalizations<\/key>\s*<array>(.*?)<\/array>/s.exec(plist)?.[1] ?? '',
        /<string>([^<]+)/g,
      ),
    },
    keepsScreensInNewLanguage: /android:configChanges="[^"]*\|locale\|layoutDirection"/.test(manifest),
    rulesOfBackup: {
      upToAndroid11: readBackupRules(manifest, 'fullBackupContent', 'full-backup-content'),
      backup: readBackupRules(manifest, 'dataExtractionRules', 'cloud-backup'),
      transfer: readBackupRules(manifest, 'dataExtractionRules', 'device-transfer'),
    },
    replacedRules: find(manifest, /tools:replace="(android:full[^"]+)"/g),
    offersLanguages: /UIPrefersShowingLanguageSettings<\/key>\s*<true\/>/.test(plist),
    hasStorageInBackup: /RCTAsyncStorageExcludeFromBackup<\/key>\s*<false\/>/.test(plist),
    askableSchemes: find(plist, /<string>(tel|mailto)<\/string>/g),
  };
}

/** The SDKs bring permissions of their own with their native parts; the projects ask for none on their behalf. */
const languages = ['de', 'en', 'en-GB', 'fr', 'it'];
const questions = [
  ...['Calendars', 'CalendarsFullAccess', 'Camera', 'LocationAlwaysAndWhenInUse'],
  ...['LocationWhenInUse', 'Microphone', 'PhotoLibrary', 'PhotoLibraryAdd'],
];
const rulesOfBackup = [
  'exclude domain="sharedpref" path="SecureStore"',
  'exclude domain="sharedpref" path="appsflyer-data"',
  'include domain="database" path="RKStorage"',
  'include domain="database" path="RKStorage-wal"',
  'include domain="sharedpref" path="."',
];
const always = {
  permissions: [
    'android.permission.INTERNET',
    'android.permission.READ_CALENDAR',
    'android.permission.VIBRATE',
    'android.permission.WRITE_CALENDAR',
  ],
  lastToAskForDownloads: ['28'],
  askableSchemes: ['mailto', 'tel'],
  germanTextsOfAndroid: [],
  languages: { android: languages, ios: languages },
  keepsScreensInNewLanguage: true,
  offersLanguages: true,
  hasStorageInBackup: true,
  rulesOfBackup: { upToAndroid11: rulesOfBackup, backup: rulesOfBackup, transfer: rulesOfBackup },
  replacedRules: ['android:fullBackupContent,android:dataExtractionRules'],
};
const packages = [
  '@react-native-firebase/analytics',
  '@react-native-firebase/app',
  '@react-native-firebase/remote-config',
  '@sentry/react-native',
  'react-native-appsflyer',
];

assert.deepEqual(readProjects(buildSettings.played), {
  ...always,
  nativeParts: { android: [], ios: [] },
  keyFiles: [],
  startsFirebase: false,
  passesLinksToAppsFlyer: false,
  hasGoogleServices: false,
  frameworks: undefined,
  isFirebaseWithoutAdvertising: false,
  questions,
  germanQuestions: questions,
});
assert.deepEqual(readProjects(buildSettings.vendors), {
  ...always,
  nativeParts: { android: packages, ios: packages },
  keyFiles: ['android/app/google-services.json', 'ios/Vantoro/GoogleService-Info.plist'],
  startsFirebase: true,
  passesLinksToAppsFlyer: true,
  hasGoogleServices: true,
  frameworks: 'static',
  isFirebaseWithoutAdvertising: true,
  permissions: [...always.permissions, 'com.google.android.gms.permission.AD_ID'],
  questions: [...questions, 'UserTracking'],
  germanQuestions: [...questions, 'UserTracking'],
});
console.log(
  'Without settings the native projects hold nothing of the outside services, with them everything.',
);
