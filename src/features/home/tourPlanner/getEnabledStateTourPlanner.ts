import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  type FirebaseRemoteConfiguration,
  firebaseRemoteConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import { jsonConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { getErrorMessage } from '../../../core/errorMessage';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../core/services/errorMonitoring/errorMonitoringApi';

/** On by the traveller's own switch, or for the displayed language. */
export function getEnabledStateTourPlanner(
  remoteConfiguration: Pick<
    FirebaseRemoteConfiguration,
    'getConfigurationAsJson'
  > = firebaseRemoteConfiguration,
  languageExtractor: Pick<
    typeof jsonConfigDeviceLanguageExtractor,
    'getTypedConfigBasedOnDeviceLanguage'
  > = jsonConfigDeviceLanguageExtractor,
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
