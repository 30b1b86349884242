import { RunCounter } from '../../../../core/runCounter';

/**
 * Only the newest pricing of a hotel's rooms may write or log. A change of the stay and the end of the page outdate
 * all that are under way: their prices are no longer true.
 */
export const pricingRuns = new RunCounter();

/** The same for what the page tells of the hotel itself. */
export const accommodationRuns = new RunCounter();
