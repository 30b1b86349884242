import { atomicAction } from '../../di/atomicAction';
import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { getValueForBetaFeatureKey } from '../../services/betaFeatures/getValueForBetaFeatureKey';
import type { FeatureFlagKey } from './featureFlagKey';
import {
  FeatureFlagKeyType,
  FeatureFlagKeyTypeMap,
  featureFlags,
  type GetRemoteFeatureFlag,
} from './featureFlags';

export const _isFeatureFlagEnabled = function isFeatureFlagEnabled(
  getBetaFeature: typeof getValueForBetaFeatureKey,
  getBooleanFlag: GetRemoteFeatureFlag<boolean>,
  getLocaleFlag: GetRemoteFeatureFlag<unknown>,
  flag: FeatureFlagKey,
): boolean {
  const { localKey, remoteKey } = featureFlags[flag];
  const localValue = localKey ? getBetaFeature(localKey) : false;
  const remoteValue =
    FeatureFlagKeyTypeMap[flag] === FeatureFlagKeyType.LocaleConfiguration
      ? getLocaleFlag(remoteKey)
      : getBooleanFlag(remoteKey);
  return Boolean(localValue || remoteValue);
};

/** Synchronous and cheap: screens may ask while they render. A failing check is recorded and reads as off. */
export const isFeatureFlagEnabled = withDependencies(
  atomicAction(_isFeatureFlagEnabled, false),
  ServiceKeys.GetValueForBetaFeatureKey,
  ServiceKeys.GetBooleanRemoteFeatureFlag,
  ServiceKeys.GetLocaleConfigurationRemoteFeatureFlag,
);
