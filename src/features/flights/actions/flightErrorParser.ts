import { NetworkingClientErrorCodes } from '../../../core/networking/client/networkingClientErrorCodes';
import { FlightError } from '../flightError';

export type FlightErrorParser = typeof flightErrorParser;

const isFlightError = (failure: unknown): failure is FlightError =>
  typeof failure === 'number' && failure in FlightError;

/** Null for a request that was given up: there is nothing to tell the traveller. */
export function flightErrorParser(failure: unknown): FlightError | null {
  if (failure === NetworkingClientErrorCodes.RequestCanceled) {
    return null;
  }
  return isFlightError(failure) ? failure : FlightError.GENERIC_ERROR;
}
