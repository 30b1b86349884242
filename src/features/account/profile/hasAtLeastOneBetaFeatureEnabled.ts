import { atomicAction } from '../../../core/di/atomicAction';
import { betaFeaturesStore } from '../../../core/services/betaFeatures/betaFeaturesStore';

export const hasAtLeastOneBetaFeatureEnabled = atomicAction(function hasAtLeastOneBetaFeatureEnabled(
  store: Pick<typeof betaFeaturesStore, 'getState'> = betaFeaturesStore,
): boolean {
  return store.getState().betaFeatures.some(({ enabled }) => enabled);
});
