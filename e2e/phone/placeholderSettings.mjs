import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from '../../scripts/lib/project.mjs';

const folder = join(root, 'dist', 'key-files');
const androidFile = join(folder, 'google-services.json');
const iosFile = join(folder, 'GoogleService-Info.plist');

mkdirSync(folder, { recursive: true });
writeFileSync(androidFile, '{}');
writeFileSync(iosFile, '<plist version="1.0"><dict/></plist>');

const settings = {
  EXPO_PUBLIC_FIREBASE_ANDROID_FILE: androidFile,
  EXPO_PUBLIC_FIREBASE_IOS_FILE: iosFile,
  EXPO_PUBLIC_SENTRY_DSN: 'https://00000000000000000000000000000000@errors.corvanta.example/1',
  EXPO_PUBLIC_APPSFLYER_DEV_KEY: '0000000000000000000000',
  EXPO_PUBLIC_APP_STORE_APP_ID: '1000000000',
  // A sandbox build would play every service.
  EXPO_PUBLIC_SANDBOX: '',
};

/** Builds without any outside service, and with all of them. */
export const buildSettings = {
  played: Object.fromEntries(Object.keys(settings).map((name) => [name, ''])),
  vendors: settings,
};
