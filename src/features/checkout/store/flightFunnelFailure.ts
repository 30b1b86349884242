import { isRecord } from '../../../core/isRecord';
import type { Resource } from '../../../core/resource';
import type { FlightError } from '../../flights/flightError';

/** Why contact details or travellers weren't taken. */
export type FlightFunnelFailure = {
  code: FlightError;
  /** The fields that the cart refused, such as "CONTACT_EMAIL", in the order of its reply. */
  inputErrors: readonly string[];
};

/** The failure that the two steps with forms keep as the error of their resource. */
export function getFlightFunnelFailure({
  error,
}: Pick<Resource<unknown>, 'error'>): FlightFunnelFailure | undefined {
  return isRecord(error) && Array.isArray(error.inputErrors) ? (error as FlightFunnelFailure) : undefined;
}
