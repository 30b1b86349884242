import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { jsonConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { atomicAction } from '../../../core/di/atomicAction';
import { readText } from '../../../core/readText';

/** The page about the protection of package holidays. Only some markets have one. */
export const getAtolUrl = atomicAction(function getAtolUrl(
  remoteConfiguration: Pick<
    typeof firebaseRemoteConfiguration,
    'getConfigurationAsJson'
  > = firebaseRemoteConfiguration,
  languageExtractor: Pick<
    typeof jsonConfigDeviceLanguageExtractor,
    'getTypedConfigBasedOnDeviceLanguage'
  > = jsonConfigDeviceLanguageExtractor,
): string | undefined {
  return readText(
    languageExtractor.getTypedConfigBasedOnDeviceLanguage(
      remoteConfiguration.getConfigurationAsJson(FirebaseRemoteConfigKeys.AtolUrl),
    ),
  );
});
