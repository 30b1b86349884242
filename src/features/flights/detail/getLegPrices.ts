import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { FlightOffer, FlightOfferLeg } from '../flightRecords';
import type { FlightHelper } from '../offer/flightHelper';
import type { ShouldApplyRyanairLogic } from '../offer/shouldApplyRyanairLogic';

/** What one way costs a passenger, and who flies it. */
export type LegPrice = { airline: string; price: string };

export const _getLegPrices = function getLegPrices(
  shouldApplyRyanairLogic: ShouldApplyRyanairLogic,
  helper: Pick<FlightHelper, 'isDoubleOneWay' | 'getFirstSegment'>,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  flight: Pick<FlightOffer, 'outbound' | 'inbound'>,
): LegPrice[] {
  const { outbound, inbound } = flight;
  const isPricedByLeg =
    inbound &&
    isFeatureFlagEnabled(FeatureFlagKey.RyanairShopping2OW) &&
    shouldApplyRyanairLogic(flight) &&
    helper.isDoubleOneWay(outbound, inbound);
  const describe = ({ segments, displayValue = '' }: FlightOfferLeg) => ({
    airline: helper.getFirstSegment(segments).airlineName,
    price: displayValue,
  });
  return isPricedByLeg ? [describe(outbound), describe(inbound)] : [];
};

const noPrices: LegPrice[] = [];

/** The two ways of a trip that different airlines sell; nothing for other trips. */
export const getLegPrices: (flight: Pick<FlightOffer, 'outbound' | 'inbound'>) => LegPrice[] =
  withDependencies(
    atomicAction(_getLegPrices, noPrices),
    ServiceKeys.ShouldApplyRyanairLogic,
    ServiceKeys.FlightHelper,
    ServiceKeys.IsFeatureFlagEnabled,
  );
