import { isRecord } from '../../isRecord';
import { NetworkingClientErrorCodes } from './networkingClientErrorCodes';

/** A request that was given up fails with a record or, where only the status is handed on, with the bare code. */
export const isCancelled = (failure: unknown): boolean =>
  (isRecord(failure) ? failure.status : failure) === NetworkingClientErrorCodes.RequestCanceled;
