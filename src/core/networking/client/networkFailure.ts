import { isCancellation, isTransportError } from '../../../platform/httpClient';
import { AtomicActionError } from '../../di/atomicAction';
import { isRecord } from '../../isRecord';
import { NetworkingClientErrorCodes } from './networkingClientErrorCodes';

/**
 * What a request of the client fails with. `status` is the reply's HTTP status or a code of
 * `NetworkingClientErrorCodes`; with a reply, its other fields are here too.
 */
export type NetworkFailure = {
  errorType: typeof AtomicActionError.NetworkServiceError;
  status?: number;
  statusText?: string;
  headers?: unknown;
  data?: unknown;
};

function isNetworkFailure(error: unknown): error is NetworkFailure {
  return isRecord(error) && error.errorType === AtomicActionError.NetworkServiceError;
}

/** Whether nothing came back: the connection was lost, or the answer took too long. */
export const isUnanswered = (failure: unknown): boolean => isNetworkFailure(failure) && !failure.status;

/** For callers that want nothing but the status of what went wrong. */
export function failWithStatus(failure: unknown): never {
  throw isNetworkFailure(failure) ? failure.status : failure;
}

type Reported = { failure: NetworkFailure; logged: unknown; errorCode?: NetworkingClientErrorCodes };

const { NetworkServiceError: errorType } = AtomicActionError;

/** Maps whatever went wrong to the failure that callers get and to what the log tells of it. */
export function adaptNetworkError(error: unknown): Reported {
  if (isCancellation(error)) {
    const errorCode = NetworkingClientErrorCodes.RequestCanceled;
    return { failure: { status: errorCode, errorType }, logged: error, errorCode };
  }
  // The platform's own records of reply and request go no further: they repeat the traveller's tokens.
  if (isTransportError(error) && error.response) {
    const { status, statusText, headers, data } = error.response;
    const reply = { status, statusText, headers, data };
    return { failure: { ...reply, errorType }, logged: reply };
  }
  if (isTransportError(error) && error.request) {
    const { status }: { status?: number } = error.request;
    return { failure: { status, errorType }, logged: { status, code: error.code, message: error.message } };
  }
  const errorCode = NetworkingClientErrorCodes.Unknown;
  return { failure: { status: errorCode, errorType }, logged: error, errorCode };
}
