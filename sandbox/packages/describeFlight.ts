import { type Cabin, cabinName } from '../flights/fares';
import type { Offer, PricedWay } from '../flights/offers';

function describeWay({ flights, minutes }: PricedWay, cabin: Cabin) {
  return {
    durationInMinutes: minutes,
    segments: flights.map((flight) => ({
      departure: {
        datetime: flight.from.clock.show(flight.departsAt),
        hub: { id: flight.from.iata, name: flight.from.name },
      },
      arrival: {
        datetime: flight.to.clock.show(flight.arrivesAt),
        hub: { id: flight.to.iata, name: flight.to.name },
      },
      transport: {
        operativeId: flight.number,
        class: cabinName(flight, cabin),
        companyCode: flight.airline.code,
        companyName: flight.airline.name,
      },
    })),
  };
}

/** The flights that every hotel of a reply goes with. */
export function describePackageFlight({ ways: [outbound, inbound] }: Offer, cabin: Cabin = 'A') {
  const [first] = outbound.flights;
  const id = `${first.airline.code}${first.number}-${first.departsAt}`;
  return {
    data: [
      {
        outbound: describeWay(outbound, cabin),
        ...(inbound && { inbound: describeWay(inbound, cabin) }),
        transportId: id,
        tripId: `trip-${id}`,
      },
    ],
  };
}
