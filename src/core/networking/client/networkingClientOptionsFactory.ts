import type { HttpResponseType } from '../../../platform/httpClient';
import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { type NetworkingClientOptions, SERVICES_DEFAULT_TIMEOUT_IN_SECONDS } from './networkingClientOptions';

/** Options of a request that cancels the one still running under the same id. */
export function networkingClientOptionsFactory<Raw extends boolean = false>(
  requestId: string,
  skipCache = false,
  rawResponse?: Raw,
  authenticationToken?: string,
  uuid?: string,
  apiKey?: string,
  timeoutInSeconds = SERVICES_DEFAULT_TIMEOUT_IN_SECONDS,
  responseType?: HttpResponseType,
): NetworkingClientOptions<Raw> {
  return {
    skipCache,
    rawResponse,
    cancelToken: diContainer.get(ServiceKeys.NetworkingCancelTokenManager).createRequest(requestId),
    authenticationToken,
    uuid,
    apiKey,
    timeoutInSeconds,
    responseType,
    cancellableRequestId: requestId,
  };
}
