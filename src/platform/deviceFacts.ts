import appConfig from '../../app.config';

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
  appVersion: appConfig.version ?? '',
  buildNumber: appConfig.ios?.buildNumber ?? '',
  bundleId: appConfig.ios?.bundleIdentifier ?? '',
  applicationName: appConfig.name,
  systemVersion: '',
  getSystemUserAgent: async () => globalThis.navigator.userAgent,
};
