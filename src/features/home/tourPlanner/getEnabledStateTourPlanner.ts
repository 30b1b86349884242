import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  firebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import {
  jsonConfigDeviceLanguageExtractor,
  type LanguageEntryReader,
} from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { getErrorMessage } from '../../../core/errorMessage';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../core/services/errorMonitoring/errorMonitoringApi';

/** On by the traveller's own switch, or for the displayed language. */
export function getEnabledStateTourPlanner(
  remoteConfiguration: JsonConfiguration = firebaseRemoteConfiguration,
  languageExtractor: LanguageEntryReader = jsonConfigDeviceLanguageExtractor,
  errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'> = ErrorMonitoringApi.getInstance(),
  isBetaFeatureOn = getValueForBetaFeatureKey,
): boolean {
  try {
    const byLanguage = remoteConfiguration.getConfigurationAsJson(
      FirebaseRemoteConfigKeys.PlenVioConfiguration,
    );
    const isOnForLanguage = Boolean(languageExtractor.getTypedConfigBasedOnDeviceLanguage(byLanguage));
    return isBetaFeatureOn(BetaFeatureKey.Plenvio) || isOnForLanguage;
  } catch (error) {
    void errorMonitoring.recordErrorByName('GetEnabledStateTourPlannerFailure', {
      error: getErrorMessage(error),
    });
    return false;
  }
}

export const shouldShowTourPlanner = (): boolean => getEnabledStateTourPlanner();
