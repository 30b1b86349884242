import { LocalizedTranslationRepository } from '../../localization/localizedTranslationRepository';
import { type Bound, diContainer } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import { getValueForBetaFeatureKey } from '../services/betaFeatures/getValueForBetaFeatureKey';
import { getBooleanRemoteFeatureFlag } from './featureFlags/getBooleanRemoteFeatureFlag';
import { getLocaleConfigurationRemoteFeatureFlag } from './featureFlags/getLocaleConfigurationRemoteFeatureFlag';
import { isFeatureFlagEnabled } from './featureFlags/isFeatureFlagEnabled';
import { FirebaseRemoteConfiguration } from './firebaseRemoteConfiguration';
import {
  checkAndReturnBusinessProfileConfigurationIfValid,
  getConfigurationByLanguageAndCountry,
} from './getConfigurationByLanguageAndCountry';
import {
  JSONConfigDeviceLanguageExtractor,
  jsonConfigDeviceLanguageExtractor,
} from './jsonConfigDeviceLanguageExtractor';
import { languageAndCountryHelper } from './languageAndCountryHelper';
import { LanguageAndPlatformBusinessProfileRetriever } from './languageAndPlatformBusinessProfileRetriever';
import { TargetBrandAttributesRetriever } from './targetBrandAttributesRetriever';

const services = {
  [ServiceKeys.ConfigDeviceLanguageExtractor]: () =>
    new JSONConfigDeviceLanguageExtractor(new LocalizedTranslationRepository()),
  [ServiceKeys.TargetBrandAttributesRetriever]: () =>
    new TargetBrandAttributesRetriever(getValueForBetaFeatureKey, jsonConfigDeviceLanguageExtractor),
  [ServiceKeys.FirebaseRemoteConfiguration]: () => new FirebaseRemoteConfiguration(),
  [ServiceKeys.IsFeatureFlagEnabled]: () => isFeatureFlagEnabled,
  [ServiceKeys.GetBooleanRemoteFeatureFlag]: () => getBooleanRemoteFeatureFlag,
  [ServiceKeys.GetLocaleConfigurationRemoteFeatureFlag]: () => getLocaleConfigurationRemoteFeatureFlag,
  [ServiceKeys.LanguageAndCountryHelper]: () => languageAndCountryHelper,
  [ServiceKeys.CheckAndReturnBusinessProfileConfigurationIfValid]: () =>
    checkAndReturnBusinessProfileConfigurationIfValid,
  [ServiceKeys.BusinessProfileRetriever]: () =>
    new LanguageAndPlatformBusinessProfileRetriever(getConfigurationByLanguageAndCountry),
};

declare module '../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
