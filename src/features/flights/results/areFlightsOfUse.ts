import { FlightError } from '../flightError';
import type { FlightOffer } from '../flightRecords';

/** A next page or another order that can't be had costs nothing of what is there. Any other error ends the search. */
export const areFlightsOfUse = (flights: readonly FlightOffer[] | undefined, error: unknown): boolean =>
  Boolean(flights?.length) && error === FlightError.GENERIC_ERROR;
