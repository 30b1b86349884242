import type { FlightDeeplinkQuery } from '../../features/flights/links/flightDeeplinkQuery';
import { buildUri, encodeQueryString } from './uri';

/** Packs the query of a flight results link into the value of a single parameter. */
export function buildFlightResultParams(query: FlightDeeplinkQuery): string {
  return encodeQueryString(buildUri({ query }));
}
