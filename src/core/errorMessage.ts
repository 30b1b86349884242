import { isRecord } from './isRecord';

/** The message of a failure, which may be an error, a record with a message or a bare status. */
export function getErrorMessage(error: unknown): string {
  return isRecord(error) && typeof error.message === 'string' ? error.message : String(error);
}
