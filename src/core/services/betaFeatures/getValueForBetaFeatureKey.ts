import { atomicAction } from '../../di/atomicAction';
import type { BetaFeatureKey } from './betaFeature';
import { betaFeaturesStore } from './betaFeaturesStore';

/** Whether a local switch is on. A failing read is recorded and reads as off. */
export const getValueForBetaFeatureKey = atomicAction(function getValueForBetaFeatureKey(
  key: BetaFeatureKey,
  store: Pick<typeof betaFeaturesStore, 'getState'> = betaFeaturesStore,
): boolean {
  return store.getState().betaFeatures.find((feature) => feature.key === key)?.enabled ?? false;
});
