import { BetaFeatureKey } from '../../core/services/betaFeatures/betaFeature';
import { betaFeaturesStore } from '../../core/services/betaFeatures/betaFeaturesStore';
import { getValueForBetaFeatureKey } from '../../core/services/betaFeatures/getValueForBetaFeatureKey';

export const isLoggingToolOn = (): boolean => !!getValueForBetaFeatureKey(BetaFeatureKey.ShowLoggingTool);

/** During the start every switch is off until the device's entry was read. */
export async function isLoggingToolOnAtStart(): Promise<boolean> {
  await betaFeaturesStore.restored;
  return isLoggingToolOn();
}
