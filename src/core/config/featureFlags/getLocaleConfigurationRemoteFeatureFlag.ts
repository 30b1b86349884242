import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { FirebaseRemoteConfigKey } from '../firebaseRemoteConfigKeys';
import type { JsonConfiguration } from '../firebaseRemoteConfiguration';
import type { LanguageEntryReader } from '../jsonConfigDeviceLanguageExtractor';

/** The displayed language's entry. A language that is off or missing follows the first entry. */
export function _getLocaleConfigurationRemoteFeatureFlag(
  remoteConfiguration: JsonConfiguration,
  languageExtractor: LanguageEntryReader,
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
