import type { HotelSearchPreferences } from './searchRecords';

/**
 * An open search lies under the results of one of its destinations and follows their changes, but for its own
 * destination and sub-source. Gives nothing when it stays the same.
 */
export function keepDestination<P extends HotelSearchPreferences>(
  stored: Partial<HotelSearchPreferences> | undefined,
  changed: P,
): P | undefined {
  const { destinationCity, vtSubSource = changed.vtSubSource } = stored ?? {};
  const merged = { ...changed, destinationCity, vtSubSource };
  return isSameRecord(merged, stored) ? undefined : merged;
}

const isSameRecord = (a: object, b: object = {}) => toSortedJson(a) === toSortedJson(b);

/** The order in which fields were written says nothing about a search. */
const toSortedJson = (record: object) =>
  JSON.stringify(Object.entries(record).sort(([a], [b]) => (a < b ? -1 : 1)));
