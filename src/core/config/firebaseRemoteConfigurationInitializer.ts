import { type RemoteConfigurationSettings, remoteConfiguration } from '../../platform/remoteConfiguration';
import { isRecord } from '../isRecord';
import { type ErrorMonitoring, ErrorMonitoringApi } from '../services/errorMonitoring/errorMonitoringApi';
import { FirebaseDefaultRemoteConfig } from './firebaseDefaultRemoteConfig';
import { Hosts } from './hosts';

const HOUR_IN_MILLISECONDS = 3_600_000;

const fetchSettings: RemoteConfigurationSettings = {
  address: process.env.EXPO_PUBLIC_REMOTE_CONFIGURATION_URL || `${Hosts.remoteConfiguration}/v1/values`,
  minimumFetchIntervalMillis: 12 * HOUR_IN_MILLISECONDS,
  fetchTimeoutMillis: 60_000,
  // The way to the first screen waits for the values.
  longestWaitMillis: 5_000,
};

function nativeMessageOf(error: unknown): { nativeError?: string } {
  const message = isRecord(error) && error.nativeErrorMessage;
  return message ? { nativeError: String(message) } : {};
}

export class FirebaseRemoteConfigurationInitializer {
  constructor(
    private readonly errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'>,
    private readonly service: Pick<
      typeof remoteConfiguration,
      'setDefaults' | 'setConfigSettings' | 'fetchAndActivate'
    > = remoteConfiguration,
  ) {}

  async initialize(): Promise<void> {
    await this.service.setDefaults(FirebaseDefaultRemoteConfig);
    await this.service.setConfigSettings(fetchSettings);
  }

  /** Never fails: without an answer the values in force stay. */
  async synchronise(): Promise<void> {
    try {
      await this.service.fetchAndActivate();
    } catch (error) {
      void this.errorMonitoring.recordErrorByName('FirebaseRemoteConfigFailedFetchAndActivate', {
        error: String(error),
        ...nativeMessageOf(error),
      });
    }
  }
}

export const firebaseRemoteConfigurationInitializer = new FirebaseRemoteConfigurationInitializer(
  ErrorMonitoringApi.getInstance(),
);
