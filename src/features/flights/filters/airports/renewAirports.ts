import { FlightFilterAirports, type FlightFilters } from '../../flightFilters';

/** The filters with a group of their own for the same airports. */
export function renewAirports(
  filters: FlightFilters,
  airports: FlightFilterAirports,
  sameAirport = airports.sameAirport,
): FlightFilters {
  const { outboundOrigin, outboundDestination, inboundOrigin, inboundDestination } = airports;
  return filters.with({
    airports: new FlightFilterAirports(
      sameAirport,
      outboundOrigin,
      outboundDestination,
      inboundOrigin,
      inboundDestination,
    ),
  });
}
