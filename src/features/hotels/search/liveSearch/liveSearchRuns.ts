import { RunCounter } from '../../../../core/runCounter';

const runs = new Map<string, RunCounter>();

/**
 * The runs of one set of request ids, found by the id of its progress requests. Every search under the ids and every
 * clean-up of them begins a run, which outdates the search before: between two requests it has nothing to cancel.
 */
export function getLiveSearchRuns(statusRequestId: string): RunCounter {
  const known = runs.get(statusRequestId) ?? new RunCounter();
  runs.set(statusRequestId, known);
  return known;
}
