import { atomicAction } from '../../../core/di/atomicAction';
import type { FlightOffer, FlightOfferLeg } from '../flightRecords';

function describeLeg(label: string, { baggage }: FlightOfferLeg): string {
  const kinds = [baggage?.smallItem, baggage?.carryOn, baggage?.checked];
  return `${label}:${kinds.flatMap((isIncluded, kind) => (isIncluded ? [kind] : [])).join(',')}`;
}

/** "outbound:0,1#inbound:0", where 0 is a small item, 1 a cabin bag and 2 a checked bag. */
export const buildLuggageType = atomicAction(function buildLuggageType(
  flight?: Pick<FlightOffer, 'outbound' | 'inbound'> | null,
): string {
  if (!flight) {
    return '';
  }
  const outbound = describeLeg('outbound', flight.outbound);
  return flight.inbound ? `${outbound}#${describeLeg('inbound', flight.inbound)}` : outbound;
});
