import { remoteConfiguration } from '../../platform/remoteConfiguration';
import { ErrorMonitoringApi } from '../services/errorMonitoring/errorMonitoringApi';
import { FirebaseDefaultRemoteConfig } from './firebaseDefaultRemoteConfig';

const isNumber = (text: string) => text.trim() !== '' && !Number.isNaN(Number(text));
const isAddressOrPath = (text: string) => /^(\/|https?:)/.test(text);
const isStructure = (text: string) => /^[[{]/.test(text);

function isJson(text: string): boolean {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

/** Whether readers that know the built-in value can do anything with the text. */
function isReadable(text: string, builtIn: string): boolean {
  if (isAddressOrPath(builtIn)) {
    return text.trim() !== '';
  }
  return !isStructure(builtIn) || (text.trim()[0] === builtIn[0] && isJson(text));
}

/** Values are read while screens are drawn: each key is reported once. */
const reportedKeys = new Set<string>();

function takeBuiltIn(key: string): string {
  if (!reportedKeys.has(key)) {
    reportedKeys.add(key);
    void ErrorMonitoringApi.getInstance().recordErrorByName('UnreadableRemoteConfiguration', { key });
  }
  return String(FirebaseDefaultRemoteConfig[key]);
}

/**
 * Reads the value in force at the time of the call. One that can't be read counts as not served: the built-in one
 * holds. A key without any value is empty text, false and 0.
 */
export class FirebaseRemoteConfiguration {
  getConfigurationAsString(key: string): string {
    const text = remoteConfiguration.getString(key);
    return isReadable(text, String(FirebaseDefaultRemoteConfig[key])) ? text : takeBuiltIn(key);
  }

  getConfigurationAsBoolean(key: string): boolean {
    return remoteConfiguration.getBoolean(key);
  }

  getConfigurationAsNumber(key: string): number {
    return isNumber(remoteConfiguration.getString(key)) || !(key in FirebaseDefaultRemoteConfig)
      ? remoteConfiguration.getNumber(key)
      : Number(takeBuiltIn(key));
  }

  /** Fails on a key without a value. What the structure holds is the caller's to judge. */
  getConfigurationAsJson(key: string): unknown {
    return JSON.parse(this.getConfigurationAsString(key));
  }
}

export type JsonConfiguration = Pick<FirebaseRemoteConfiguration, 'getConfigurationAsJson'>;

export const firebaseRemoteConfiguration = new FirebaseRemoteConfiguration();
