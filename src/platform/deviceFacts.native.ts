import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import type { DeviceFacts } from './deviceFacts';

export const deviceFacts: DeviceFacts = {
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleId: Application.applicationId ?? '',
  applicationName: Application.applicationName ?? '',
  systemVersion: Device.osVersion ?? '',
  getSystemUserAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? '',
};
