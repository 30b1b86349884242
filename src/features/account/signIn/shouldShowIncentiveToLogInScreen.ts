import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { userStore } from '../../../core/stores/userStore';

/** The incentive comes at every start while nobody is signed in, unless it is switched off. */
export const _shouldShowIncentiveToLogInScreen = async function shouldShowIncentiveToLogInScreen(
  store: Pick<typeof userStore, 'getState'>,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
): Promise<boolean> {
  return (
    isFeatureFlagEnabled(FeatureFlagKey.ShouldShowSignInScreenAtStartup) && !store.getState().user.hasData()
  );
};

export const shouldShowIncentiveToLogInScreen = withDependencies(
  atomicAction(_shouldShowIncentiveToLogInScreen),
  ServiceKeys.UserStore,
  ServiceKeys.IsFeatureFlagEnabled,
);
