import { isRecord } from '../../core/isRecord';

/** What can go wrong between a flight search and its checkout. Screens choose their texts and pictures by it. */
export enum FlightError {
  NO_RESULTS = 404,
  SESSION_EXPIRED = 410,
  GENERIC_ERROR = 500,
  INPUT_ERROR = 400,
}

/** The error of a quotation that the cart hasn't answered. Asked for again, it may come; any other one is refused. */
export const NO_ANSWER = 'no answer';

/** How analytics tells failures apart. */
export const FlightFunnelErrorType = { Generic: 'Generic', Validation: 'Validation' } as const;
export type FlightFunnelErrorType = (typeof FlightFunnelErrorType)[keyof typeof FlightFunnelErrorType];

/**
 * Whatever the cart's service fails with: a status, or the reply that has one. A request that was given up counts as a
 * failure here.
 */
export function toFlightError(failure: unknown): FlightError {
  const status = isRecord(failure) ? failure.status : failure;
  return typeof status === 'number' && status in FlightError ? status : FlightError.GENERIC_ERROR;
}
