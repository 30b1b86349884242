import { isRecord } from './isRecord';

/**
 * The message of a failure, which may be an error, a record with a message or a bare status. A failed request has no
 * message: its status tells what happened, or without an answer the kind of the failure.
 */
export function getErrorMessage(error: unknown): string {
  if (!isRecord(error)) {
    return String(error);
  }
  return typeof error.message === 'string' ? error.message : String(error.status || error.errorType || error);
}
