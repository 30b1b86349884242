import { appIdentity } from './appIdentity';

export type DeviceFacts = {
  appVersion: string;
  buildNumber: string;
  /** The application id of the installed app. */
  bundleId: string;
  /** The app's name on the device. */
  applicationName: string;
  /** Version of the operating system; empty where it isn't told. */
  systemVersion: string;
  getSystemUserAgent(): Promise<string>;
};

/** In a browser nothing is installed: the facts are those of the build. */
export const deviceFacts: DeviceFacts = {
  appVersion: appIdentity.version,
  buildNumber: String(appIdentity.buildNumber),
  bundleId: appIdentity.bundleId,
  applicationName: appIdentity.name,
  systemVersion: '',
  getSystemUserAgent: async () => globalThis.navigator.userAgent,
};
