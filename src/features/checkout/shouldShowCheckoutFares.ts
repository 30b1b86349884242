import { FeatureFlagKey } from '../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../core/config/featureFlags/featureFlags';
import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { ShouldApplyRyanairLogic } from '../flights/offer/shouldApplyRyanairLogic';
import type { flightFunnelStore } from './store/flightFunnelStore';

export const _shouldShowCheckoutFares = function shouldShowCheckoutFares(
  shouldApplyRyanairLogic: ShouldApplyRyanairLogic,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  store: Pick<typeof flightFunnelStore, 'getState'>,
): boolean {
  const { flight } = store.getState();
  return (
    isFeatureFlagEnabled(FeatureFlagKey.IsCheckoutFareScreenEnabled) &&
    !(flight && shouldApplyRyanairLogic(flight))
  );
};

/** Whether the traveller chooses among the fares of the chosen flight before paying. */
export const shouldShowCheckoutFares: () => boolean | undefined = withDependencies(
  atomicAction(_shouldShowCheckoutFares),
  ServiceKeys.ShouldApplyRyanairLogic,
  ServiceKeys.IsFeatureFlagEnabled,
  ServiceKeys.FlightFunnelStore,
);
