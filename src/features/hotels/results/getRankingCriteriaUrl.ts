import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  firebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import { jsonConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { atomicAction } from '../../../core/di/atomicAction';
import { readText } from '../../../core/readText';

/** The page that explains how results are ranked. */
export const getRankingCriteriaUrl = atomicAction(function getRankingCriteriaUrl(
  remoteConfiguration: JsonConfiguration = firebaseRemoteConfiguration,
): string | undefined {
  return readText(
    jsonConfigDeviceLanguageExtractor.getTypedConfigBasedOnDeviceLanguage(
      remoteConfiguration.getConfigurationAsJson(FirebaseRemoteConfigKeys.HDPRankingCriteriaUrl),
    ),
  );
});
