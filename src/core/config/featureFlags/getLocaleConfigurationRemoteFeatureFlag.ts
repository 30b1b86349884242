import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { FirebaseRemoteConfigKey } from '../firebaseRemoteConfigKeys';
import type { FirebaseRemoteConfiguration } from '../firebaseRemoteConfiguration';
import type { JSONConfigDeviceLanguageExtractor } from '../jsonConfigDeviceLanguageExtractor';

/** The displayed language's entry. A language that is off or missing follows the first entry. */
export function _getLocaleConfigurationRemoteFeatureFlag(
  remoteConfiguration: Pick<FirebaseRemoteConfiguration, 'getConfigurationAsJson'>,
  languageExtractor: Pick<JSONConfigDeviceLanguageExtractor, 'getTypedConfigBasedOnDeviceLanguage'>,
  remoteKey?: FirebaseRemoteConfigKey,
): unknown {
  return remoteKey
    ? languageExtractor.getTypedConfigBasedOnDeviceLanguage(
        remoteConfiguration.getConfigurationAsJson(remoteKey),
      )
    : false;
}

export const getLocaleConfigurationRemoteFeatureFlag = withDependencies(
  _getLocaleConfigurationRemoteFeatureFlag,
  ServiceKeys.FirebaseRemoteConfiguration,
  ServiceKeys.ConfigDeviceLanguageExtractor,
);
