import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  firebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import {
  jsonConfigDeviceLanguageExtractor,
  type LanguageEntryReader,
} from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { atomicAction } from '../../../core/di/atomicAction';
import { readText } from '../../../core/readText';

/** The page about the protection of package holidays. Only some markets have one. */
export const getAtolUrl = atomicAction(function getAtolUrl(
  remoteConfiguration: JsonConfiguration = firebaseRemoteConfiguration,
  languageExtractor: LanguageEntryReader = jsonConfigDeviceLanguageExtractor,
): string | undefined {
  return readText(
    languageExtractor.getTypedConfigBasedOnDeviceLanguage(
      remoteConfiguration.getConfigurationAsJson(FirebaseRemoteConfigKeys.AtolUrl),
    ),
  );
});
