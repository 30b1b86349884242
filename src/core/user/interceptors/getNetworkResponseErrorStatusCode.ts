import { isCancellation, isTransportError } from '../../../platform/httpClient';
import { atomicAction } from '../../di/atomicAction';
import { NetworkingClientErrorCodes } from '../../networking/client/networkingClientErrorCodes';

/** The status of a failed request, or the client's own code. */
export const getNetworkResponseErrorStatusCode = atomicAction(function getNetworkResponseErrorStatusCode(
  failure: unknown,
): number {
  if (isCancellation(failure)) {
    return NetworkingClientErrorCodes.RequestCanceled;
  }
  const { response, request } = isTransportError(failure) ? failure : {};
  return response?.status || request?.status || NetworkingClientErrorCodes.Unknown;
}, NetworkingClientErrorCodes.Unknown);
