import { isRecord } from '../../../core/isRecord';
import { readList } from '../../../core/readField';
import type { LinkQuery } from './onHandleFlightResultsDeepLinkData';

/** Where a link's flight leads, by the codes of its places: all that is known before they are looked up. */
export function describeTrip({ itinerary }: LinkQuery = {}): string {
  const [outbound] = readList(itinerary, 'path');
  return isRecord(outbound) ? [outbound.departure, outbound.arrival].filter(Boolean).join(' - ') : '';
}
