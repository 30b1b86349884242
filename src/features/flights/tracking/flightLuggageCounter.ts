import { atomicAction } from '../../../core/di/atomicAction';
import type { FlightOffer, FlightOfferBaggage } from '../flightRecords';

export type FlightLuggageCount = {
  totalNumberOfShownFlights: number;
  totalNumberOfShownBackpack: number;
  totalNumberOfShownSuitcase: number;
  totalNumberOfShownHandLuggage: number;
};

export type FlightLuggageCounter = (
  flights?: readonly Pick<FlightOffer, 'outbound' | 'inbound'>[],
) => FlightLuggageCount | undefined;

/** For analytics: on how many legs each kind of luggage is included. */
export const flightLuggageCounter: FlightLuggageCounter = atomicAction(function flightLuggageCounter(
  flights: readonly Pick<FlightOffer, 'outbound' | 'inbound'>[] = [],
): FlightLuggageCount {
  const legs = flights.flatMap(({ outbound, inbound }) => [outbound, inbound]);
  const count = (kind: keyof FlightOfferBaggage) => legs.filter((leg) => leg?.baggage?.[kind]).length;
  return {
    totalNumberOfShownFlights: flights.length,
    totalNumberOfShownBackpack: count('smallItem'),
    totalNumberOfShownSuitcase: count('checked'),
    totalNumberOfShownHandLuggage: count('carryOn'),
  };
});
