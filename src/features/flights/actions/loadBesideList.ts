import { askFor } from '../../../core/askFor';
import type { flightStore } from '../../../core/stores/flightStore';
import type { FlightAvailability } from '../flightRecords';
import type { FlightErrorParser } from './flightErrorParser';
import { flightSearchRuns } from './flightSearchRuns';

/**
 * Waits for a page of the search under way while the list stays. Gives nothing when the page comes too late for its
 * search, or not at all: then the store tells why.
 */
export async function loadBesideList(
  store: Pick<typeof flightStore, 'getState' | 'setState'>,
  parseError: FlightErrorParser,
  load: () => Promise<FlightAvailability>,
): Promise<FlightAvailability | undefined> {
  const loading = store.getState().searchResource.load();
  store.setState({ searchResource: loading });
  return askFor(store, flightSearchRuns.join(), load, (failure) => ({
    searchResource: loading.failure(parseError(failure)),
  }));
}
