import { RunCounter } from '../../../core/runCounter';

/** A new search begins a run; its further pages, sort orders and filters belong to it. */
export const flightSearchRuns = new RunCounter();
