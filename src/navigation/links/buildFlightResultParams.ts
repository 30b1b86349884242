import { stringify } from 'qs';
import type { FlightDeeplinkQuery } from '../../features/flights/links/flightDeeplinkQuery';

/** Packs the query of a flight results link into the value of a single parameter. */
export function buildFlightResultParams(query: FlightDeeplinkQuery): string {
  const text = stringify(query, {
    addQueryPrefix: true,
    allowDots: true,
    encodeValuesOnly: true,
    skipNulls: true,
  });
  return encodeURIComponent(text);
}
