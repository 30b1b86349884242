import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  firebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import type { AnalyticsParameters } from '../../../core/services/analytics/analyticsTracker';

/** Blanks the parameters that could tell who the traveller is. Without a readable list it changes nothing. */
export function paramPurger(
  parameters: AnalyticsParameters,
  configuration: JsonConfiguration = firebaseRemoteConfiguration,
): AnalyticsParameters {
  try {
    const names = configuration.getConfigurationAsJson(FirebaseRemoteConfigKeys.AnalyticsParamsToRemove);
    if (!Array.isArray(names)) {
      return parameters;
    }
    return { ...parameters, ...Object.fromEntries(names.map((name) => [String(name), ''])) };
  } catch {
    return parameters;
  }
}
