import { remoteConfiguration } from '../../platform/remoteConfiguration';

/** Reads the value in force at the time of the call. A key without any value is empty text, false and 0. */
export class FirebaseRemoteConfiguration {
  getConfigurationAsString(key: string): string {
    return remoteConfiguration.getString(key);
  }

  getConfigurationAsBoolean(key: string): boolean {
    return remoteConfiguration.getBoolean(key);
  }

  getConfigurationAsNumber(key: string): number {
    return remoteConfiguration.getNumber(key);
  }

  /** Fails on a key without a value and on text that is no JSON: remote text is the caller's to judge. */
  getConfigurationAsJson(key: string): unknown {
    return JSON.parse(remoteConfiguration.getString(key));
  }
}

export type JsonConfiguration = Pick<FirebaseRemoteConfiguration, 'getConfigurationAsJson'>;

export const firebaseRemoteConfiguration = new FirebaseRemoteConfiguration();
