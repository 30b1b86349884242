import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  firebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import {
  jsonConfigDeviceLanguageExtractor,
  type LanguageEntryReader,
} from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';

/** The website of the displayed language's market. */
export function getWebviewHotelBaseUrl(
  remoteConfiguration: JsonConfiguration = firebaseRemoteConfiguration,
  languageExtractor: LanguageEntryReader = jsonConfigDeviceLanguageExtractor,
  getBetaFeature = getValueForBetaFeatureKey,
): string {
  const key = getBetaFeature(BetaFeatureKey.QaEnv)
    ? FirebaseRemoteConfigKeys.WebviewHDPBaseUrlQA
    : FirebaseRemoteConfigKeys.WebviewHDPBaseUrl;
  const baseUrl = languageExtractor.getTypedConfigBasedOnDeviceLanguage(
    remoteConfiguration.getConfigurationAsJson(key),
  );
  if (typeof baseUrl !== 'string') {
    throw new Error(`No address for the results page in "${key}"`);
  }
  return baseUrl;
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
