import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { getValueForBetaFeatureKey } from './getValueForBetaFeatureKey';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.GetValueForBetaFeatureKey]: typeof getValueForBetaFeatureKey;
  }
}

diContainer.register(ServiceKeys.GetValueForBetaFeatureKey, () => getValueForBetaFeatureKey);
