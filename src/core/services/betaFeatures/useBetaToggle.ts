import { useMemo } from 'react';
import type { BetaFeatureKey } from './betaFeature';
import { betaFeaturesStore } from './betaFeaturesStore';
import { getValueForBetaFeatureKey } from './getValueForBetaFeatureKey';

/** Follows a local switch. Without a key it is off. */
export function useBetaToggle(key?: BetaFeatureKey): boolean {
  const betaFeatures = betaFeaturesStore((state) => state.betaFeatures);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the check reads the switches from their store.
  return useMemo(() => (key && getValueForBetaFeatureKey(key)) ?? false, [key, betaFeatures]);
}
