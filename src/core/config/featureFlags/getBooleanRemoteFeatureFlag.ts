import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { FirebaseRemoteConfigKey } from '../firebaseRemoteConfigKeys';
import type { FirebaseRemoteConfiguration } from '../firebaseRemoteConfiguration';

export function _getBooleanRemoteFeatureFlag(
  remoteConfiguration: Pick<FirebaseRemoteConfiguration, 'getConfigurationAsBoolean'>,
  remoteKey?: FirebaseRemoteConfigKey,
): boolean {
  return remoteKey ? remoteConfiguration.getConfigurationAsBoolean(remoteKey) : false;
}

export const getBooleanRemoteFeatureFlag = withDependencies(
  _getBooleanRemoteFeatureFlag,
  ServiceKeys.FirebaseRemoteConfiguration,
);
