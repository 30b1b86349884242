import { FirebaseRemoteConfigKeys } from '../../core/config/firebaseRemoteConfigKeys';
import type { FirebaseRemoteConfiguration } from '../../core/config/firebaseRemoteConfiguration';
import type { LanguageAndPlatformBusinessProfileRetriever } from '../../core/config/languageAndPlatformBusinessProfileRetriever';
import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { isRecord } from '../../core/isRecord';
import { readText } from '../../core/readText';
import type { Analytics } from '../../core/services/analytics/analyticsTrackerApi';
import type { LocalDeviceUtility } from '../../core/services/device/localDeviceUtility';
import type { versionCompare } from '../../core/services/tools/versionCompare';

/** An experiment: the remote value that holds the variant, and the lowest app version that takes part. */
type Experiment = { key: string; version?: string; name?: string };

const knownKeys: readonly string[] = Object.values(FirebaseRemoteConfigKeys);

function readExperiments(configuration: unknown): Experiment[] {
  if (!Array.isArray(configuration)) {
    throw new Error('The experiments are no list');
  }
  return configuration.filter(isRecord).map(({ key, version, name }) => ({
    key: readText(key) ?? '',
    version: readText(version),
    name: readText(name),
  }));
}

/** Tells analytics in which variant of each running experiment this installation is. */
export const _trackABTestingConfiguration = function trackABTestingConfiguration(
  remoteConfiguration: Pick<
    FirebaseRemoteConfiguration,
    'getConfigurationAsJson' | 'getConfigurationAsString'
  >,
  businessProfiles: Pick<LanguageAndPlatformBusinessProfileRetriever, 'getBusinessProfile'>,
  analytics: Pick<Analytics, 'log'>,
  device: Pick<LocalDeviceUtility, 'getAppVersion'>,
  compareVersions: typeof versionCompare,
) {
  const businessProfile = businessProfiles.getBusinessProfile();
  const appVersion = device.getAppVersion();
  const configuration = remoteConfiguration.getConfigurationAsJson(
    FirebaseRemoteConfigKeys.ABTestingConfiguration,
  );
  for (const { key, version, name } of readExperiments(configuration)) {
    // Versions that can't be compared don't keep an experiment out.
    if (knownKeys.includes(key) && compareVersions(appVersion, version) !== -1) {
      void analytics.log('ab_testing_assignation', {
        experiment_name: name,
        experiment_variant: remoteConfiguration.getConfigurationAsString(key),
        businessProfile,
      });
    }
  }
};

export const trackABTestingConfiguration = withDependencies(
  atomicAction(_trackABTestingConfiguration),
  ServiceKeys.FirebaseRemoteConfiguration,
  ServiceKeys.BusinessProfileRetriever,
  ServiceKeys.AnalyticsTrackerApi,
  ServiceKeys.LocalDeviceUtility,
  ServiceKeys.VersionCompare,
);
