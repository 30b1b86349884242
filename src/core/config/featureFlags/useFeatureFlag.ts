import { useMemo } from 'react';
import { betaFeaturesStore } from '../../services/betaFeatures/betaFeaturesStore';
import type { FeatureFlagKey } from './featureFlagKey';
import { isFeatureFlagEnabled } from './isFeatureFlagEnabled';

/** Follows the local switches at once; a new remote value shows when the component is built again. */
export function useFeatureFlag(flag: FeatureFlagKey): boolean {
  const betaFeatures = betaFeaturesStore((state) => state.betaFeatures);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the check reads the switches from their store.
  return useMemo(() => isFeatureFlagEnabled(flag), [flag, betaFeatures]);
}
