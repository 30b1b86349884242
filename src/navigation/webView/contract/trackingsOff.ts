import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import type { JsonConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { isRecord } from '../../../core/isRecord';
import { appendDealsSwitch, appendToQuery } from './webViewAddress';

/** The pieces of addresses whose pages leave the tracking to the app. Unreadable configuration counts as none. */
export function readTrackingsOffPaths(remoteConfiguration: JsonConfiguration): readonly string[] {
  try {
    const value = remoteConfiguration.getConfigurationAsJson(
      FirebaseRemoteConfigKeys.TrackingsOffWebviewPaths,
    );
    const paths = isRecord(value) ? value.paths : undefined;
    return Array.isArray(paths) ? paths.filter((path) => typeof path === 'string' && path !== '') : [];
  } catch {
    return [];
  }
}

/** The address to open in place of the given one, if there is one. */
export function getTrackingsOffAddress(
  address: string,
  paths: readonly string[],
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
): string | undefined {
  if (address.includes('web_tracking') || !paths.some((path) => address.includes(path))) {
    return undefined;
  }
  return appendDealsSwitch(appendToQuery(address, 'web_tracking=false'), isFeatureFlagEnabled);
}
