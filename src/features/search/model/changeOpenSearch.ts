import type { HotelSearchPreferences } from './searchRecords';

type OpenSearchStore<P extends HotelSearchPreferences> = {
  getState(): { searchPreferences?: Partial<HotelSearchPreferences> };
  setState(state: { searchPreferences: P }): void;
};

/**
 * Stores the preferences of an open search. With the switch on they come from the results of one of its
 * destinations, which lie above it: the open search follows them, but for its own destination and sub-source.
 */
export function changeOpenSearch<P extends HotelSearchPreferences>(
  store: OpenSearchStore<P>,
  searchPreferences: P,
  shouldKeepDestination: boolean,
): void {
  if (!shouldKeepDestination) {
    store.setState({ searchPreferences });
    return;
  }
  const stored = store.getState().searchPreferences ?? {};
  const { destinationCity, vtSubSource = searchPreferences.vtSubSource } = stored;
  const merged = { ...searchPreferences, destinationCity, vtSubSource };
  if (!isSameRecord(merged, stored)) {
    store.setState({ searchPreferences: merged });
  }
}

const isSameRecord = (a: object, b: object) => toSortedJson(a) === toSortedJson(b);

/** The order in which fields were written says nothing about a search. */
const toSortedJson = (record: object) =>
  JSON.stringify(Object.entries(record).sort(([a], [b]) => (a < b ? -1 : 1)));
