import { LocalizedTranslationRepository } from '../../localization/localizedTranslationRepository';
import { diContainer } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import { getValueForBetaFeatureKey } from '../services/betaFeatures/getValueForBetaFeatureKey';
import type { GetRemoteFeatureFlag, IsFeatureFlagEnabled } from './featureFlags/featureFlags';
import { getBooleanRemoteFeatureFlag } from './featureFlags/getBooleanRemoteFeatureFlag';
import { getLocaleConfigurationRemoteFeatureFlag } from './featureFlags/getLocaleConfigurationRemoteFeatureFlag';
import { isFeatureFlagEnabled } from './featureFlags/isFeatureFlagEnabled';
import { FirebaseRemoteConfiguration } from './firebaseRemoteConfiguration';
import {
  checkAndReturnBusinessProfileConfigurationIfValid,
  type FindBusinessProfileConfiguration,
  getConfigurationByLanguageAndCountry,
} from './getConfigurationByLanguageAndCountry';
import {
  JSONConfigDeviceLanguageExtractor,
  jsonConfigDeviceLanguageExtractor,
} from './jsonConfigDeviceLanguageExtractor';
import { type LanguageAndCountryHelper, languageAndCountryHelper } from './languageAndCountryHelper';
import { LanguageAndPlatformBusinessProfileRetriever } from './languageAndPlatformBusinessProfileRetriever';
import { TargetBrandAttributesRetriever } from './targetBrandAttributesRetriever';

declare module '../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.ConfigDeviceLanguageExtractor]: JSONConfigDeviceLanguageExtractor;
    [ServiceKeys.TargetBrandAttributesRetriever]: TargetBrandAttributesRetriever;
    [ServiceKeys.FirebaseRemoteConfiguration]: FirebaseRemoteConfiguration;
    [ServiceKeys.IsFeatureFlagEnabled]: IsFeatureFlagEnabled;
    [ServiceKeys.GetBooleanRemoteFeatureFlag]: GetRemoteFeatureFlag<boolean>;
    [ServiceKeys.GetLocaleConfigurationRemoteFeatureFlag]: GetRemoteFeatureFlag<unknown>;
    [ServiceKeys.LanguageAndCountryHelper]: LanguageAndCountryHelper;
    [ServiceKeys.CheckAndReturnBusinessProfileConfigurationIfValid]: FindBusinessProfileConfiguration;
    [ServiceKeys.BusinessProfileRetriever]: LanguageAndPlatformBusinessProfileRetriever;
  }
}

diContainer.register(
  ServiceKeys.ConfigDeviceLanguageExtractor,
  () => new JSONConfigDeviceLanguageExtractor(new LocalizedTranslationRepository()),
);
diContainer.register(
  ServiceKeys.TargetBrandAttributesRetriever,
  () => new TargetBrandAttributesRetriever(getValueForBetaFeatureKey, jsonConfigDeviceLanguageExtractor),
);
diContainer.register(ServiceKeys.FirebaseRemoteConfiguration, () => new FirebaseRemoteConfiguration());
diContainer.register(ServiceKeys.IsFeatureFlagEnabled, () => isFeatureFlagEnabled);
diContainer.register(ServiceKeys.GetBooleanRemoteFeatureFlag, () => getBooleanRemoteFeatureFlag);
diContainer.register(
  ServiceKeys.GetLocaleConfigurationRemoteFeatureFlag,
  () => getLocaleConfigurationRemoteFeatureFlag,
);
diContainer.register(ServiceKeys.LanguageAndCountryHelper, () => languageAndCountryHelper);
diContainer.register(
  ServiceKeys.CheckAndReturnBusinessProfileConfigurationIfValid,
  () => checkAndReturnBusinessProfileConfigurationIfValid,
);
diContainer.register(
  ServiceKeys.BusinessProfileRetriever,
  () => new LanguageAndPlatformBusinessProfileRetriever(getConfigurationByLanguageAndCountry),
);
