import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import type { DeviceFacts } from './deviceFacts';

// The system starts a web view to answer, so it is asked once.
let userAgent: Promise<string> | undefined;

async function readUserAgent(): Promise<string> {
  return (await Constants.getWebViewUserAgentAsync()) ?? '';
}

export const deviceFacts: DeviceFacts = {
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleId: Application.applicationId ?? '',
  applicationName: Application.applicationName ?? '',
  systemVersion: Device.osVersion ?? '',
  getSystemUserAgent() {
    userAgent ??= readUserAgent();
    return userAgent;
  },
};
