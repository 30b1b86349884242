import { cabinName } from '../flights/fares';
import type { Offer, PricedWay } from '../flights/offers';

function describeWay({ flights, minutes }: PricedWay) {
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
        class: cabinName(flight, 'A'),
        companyCode: flight.airline.code,
        companyName: flight.airline.name,
      },
    })),
  };
}

/** The flights that every hotel of a reply goes with. */
export function describePackageFlight({ ways: [outbound, inbound] }: Offer) {
  const [first] = outbound.flights;
  const id = `${first.airline.code}${first.number}-${first.departsAt}`;
  return {
    data: [
      {
        outbound: describeWay(outbound),
        ...(inbound && { inbound: describeWay(inbound) }),
        transportId: id,
        tripId: `trip-${id}`,
      },
    ],
  };
}
