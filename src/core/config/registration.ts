import { LocalizedTranslationRepository } from '../../localization/localizedTranslationRepository';
import { diContainer } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import { getValueForBetaFeatureKey } from '../services/betaFeatures/getValueForBetaFeatureKey';
import {
  JSONConfigDeviceLanguageExtractor,
  jsonConfigDeviceLanguageExtractor,
} from './jsonConfigDeviceLanguageExtractor';
import { TargetBrandAttributesRetriever } from './targetBrandAttributesRetriever';

declare module '../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.ConfigDeviceLanguageExtractor]: JSONConfigDeviceLanguageExtractor;
    [ServiceKeys.TargetBrandAttributesRetriever]: TargetBrandAttributesRetriever;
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
