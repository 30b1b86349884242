import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { getValueForBetaFeatureKey } from './getValueForBetaFeatureKey';

const services = {
  [ServiceKeys.GetValueForBetaFeatureKey]: () => getValueForBetaFeatureKey,
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
