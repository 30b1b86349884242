import { readDefaultAsJson } from '../../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  firebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import {
  jsonConfigDeviceLanguageExtractor,
  type LanguageEntryReader,
} from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { readText } from '../../../core/readText';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';

/** The website of the displayed language's market; the built-in one when the value in force names none. */
export function getWebviewHotelBaseUrl(
  remoteConfiguration: JsonConfiguration = firebaseRemoteConfiguration,
  languageExtractor: LanguageEntryReader = jsonConfigDeviceLanguageExtractor,
  getBetaFeature = getValueForBetaFeatureKey,
): string {
  const key = getBetaFeature(BetaFeatureKey.QaEnv)
    ? FirebaseRemoteConfigKeys.WebviewHDPBaseUrlQA
    : FirebaseRemoteConfigKeys.WebviewHDPBaseUrl;
  const read = (byLanguage: unknown) =>
    readText(languageExtractor.getTypedConfigBasedOnDeviceLanguage(byLanguage));
  return read(remoteConfiguration.getConfigurationAsJson(key)) || String(read(readDefaultAsJson(key)));
}

export function getWebviewHotelUrlResultsPath(
  remoteConfiguration: Pick<
    typeof firebaseRemoteConfiguration,
    'getConfigurationAsString'
  > = firebaseRemoteConfiguration,
  getBetaFeature = getValueForBetaFeatureKey,
): string {
  return remoteConfiguration.getConfigurationAsString(
    getBetaFeature(BetaFeatureKey.QaEnv)
      ? FirebaseRemoteConfigKeys.WebviewHDPUrlResultsPathQA
      : FirebaseRemoteConfigKeys.WebviewHDPUrlResultsPath,
  );
}

export function getWebviewHotelResultsUrl(
  getBaseUrl: () => string = getWebviewHotelBaseUrl,
  getResultsPath: () => string = getWebviewHotelUrlResultsPath,
): string {
  return `${getBaseUrl()}${getResultsPath()}`;
}
