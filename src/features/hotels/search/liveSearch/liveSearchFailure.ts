import { isRecord } from '../../../../core/isRecord';
import { NetworkingClientErrorCodes } from '../../../../core/networking/client/networkingClientErrorCodes';
import { readText } from '../../../../core/readText';
import type { SearchTrackingFields } from '../../../../core/stores/searchDefaults';

/**
 * Why a search of hotels or packages ended. Of a failed reply only these fields go on: its headers can carry the
 * traveller's renewed session.
 */
export class LiveSearchFailure extends Error {
  /** `RequestCanceled` when something newer has taken over, an HTTP status, or the search's own status. */
  readonly status?: unknown;
  readonly code?: unknown;
  readonly errorType?: unknown;
  readonly appSearchId?: string;
  readonly searchId?: string;

  constructor(cause: unknown, ids: SearchTrackingFields = {}) {
    const { status, code, message, errorType, appSearchId, searchId } = isRecord(cause) ? cause : {};
    super(readText(message));
    this.status = status;
    this.code = code;
    this.errorType = errorType;
    this.appSearchId = ids.appSearchId ?? readText(appSearchId);
    this.searchId = ids.searchId ?? readText(searchId);
  }
}

/** Something newer has taken over: whoever gets this leaves everything as it is. */
export const createCancellation = (): LiveSearchFailure =>
  new LiveSearchFailure({ status: NetworkingClientErrorCodes.RequestCanceled });
