import type { FlightOffer } from '../flightRecords';

export type HasFlightCode = typeof hasFlightCode;

/** Whether one of the airlines flies any part of the trip. */
export function hasFlightCode(
  { outbound, inbound }: Pick<FlightOffer, 'outbound' | 'inbound'>,
  airlineCodes: readonly string[],
): boolean {
  return [outbound, inbound].some((leg) =>
    leg?.segments.some(({ airlineCode }) => airlineCodes.includes(airlineCode)),
  );
}
