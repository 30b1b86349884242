import { type FeatureFlagKey, FeatureFlagKey as Flags } from '../../core/config/featureFlags/featureFlagKey';
import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';

/** Whether a chosen flight is booked on the app's own screens instead of the web page. */
export const _isNativeFlightCheckoutEnabled = function isNativeFlightCheckoutEnabled(
  isFeatureFlagEnabled: (flag: FeatureFlagKey) => boolean,
): boolean {
  return (
    !isFeatureFlagEnabled(Flags.FlightWebViewCheckout) && isFeatureFlagEnabled(Flags.FlightNativeCheckout)
  );
};

export type IsNativeFlightCheckoutEnabled = () => boolean | undefined;

export const isNativeFlightCheckoutEnabled: IsNativeFlightCheckoutEnabled = withDependencies(
  atomicAction(_isNativeFlightCheckoutEnabled),
  ServiceKeys.IsFeatureFlagEnabled,
);
