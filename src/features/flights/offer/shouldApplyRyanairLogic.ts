import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import type { JsonConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { FlightOffer } from '../flightRecords';
import type { HasFlightCode } from './hasFlightCode';

export type ShouldApplyRyanairLogic = (
  flight: Pick<FlightOffer, 'outbound' | 'inbound'>,
) => boolean | undefined;

export const _shouldApplyRyanairLogic = function shouldApplyRyanairLogic(
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  hasFlightCode: HasFlightCode,
  remoteConfiguration: JsonConfiguration,
  flight: Pick<FlightOffer, 'outbound' | 'inbound'>,
): boolean {
  const airlineCodes = remoteConfiguration.getConfigurationAsJson(
    FirebaseRemoteConfigKeys.RyanairAirlineCodes,
  );
  if (!Array.isArray(airlineCodes)) {
    throw new Error('The airline codes are no list');
  }
  return (
    hasFlightCode(flight, airlineCodes) && isFeatureFlagEnabled(FeatureFlagKey.RyanairShoppingIntegration)
  );
};

/** Fees and prices of these airlines are told apart: per card, per leg and at the checkout. */
export const shouldApplyRyanairLogic: ShouldApplyRyanairLogic = withDependencies(
  atomicAction(_shouldApplyRyanairLogic),
  ServiceKeys.IsFeatureFlagEnabled,
  ServiceKeys.HasFlightCode,
  ServiceKeys.FirebaseRemoteConfiguration,
);
