import { FlightError } from '../../flights/flightError';
import { getFlightFunnelFailure } from './flightFunnelFailure';
import type { FlightFunnelState } from './flightFunnelState';

type Calls = Pick<
  FlightFunnelState,
  'cartConfiguration' | 'cartQuotation' | 'contactInfo' | 'travellers' | 'fares' | 'selectedFare'
>;

/** Whether the cart takes its flight no more. The others of the same results are as old. */
export function isSearchExpired({ cartConfiguration, ...others }: Calls): boolean {
  const { cartQuotation, contactInfo, travellers, fares, selectedFare } = others;
  // Where no cart could be made, the others are still those of the one before.
  const calls = cartConfiguration.hasError()
    ? [cartConfiguration]
    : [cartQuotation, contactInfo, travellers, fares, selectedFare];
  return calls.some(
    (call) => (getFlightFunnelFailure(call)?.code ?? call.error) === FlightError.SESSION_EXPIRED,
  );
}
