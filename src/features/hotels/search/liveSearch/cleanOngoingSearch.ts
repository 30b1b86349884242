import { getLiveSearchRuns } from './liveSearchRuns';
import type { SearchRequestIds } from './searchRequestIds';

/** Ends the search that runs under the ids, wherever it is. */
export function cleanOngoingSearch(
  cancelRequest: (requestId: string) => void,
  { results, filters, status }: SearchRequestIds,
): void {
  getLiveSearchRuns(status).begin();
  for (const requestId of [results, filters, status]) {
    cancelRequest(requestId);
  }
}
