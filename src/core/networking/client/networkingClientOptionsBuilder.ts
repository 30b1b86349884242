import { createCancelToken } from './networkingCancelTokenManager';
import type { NetworkingClientOptions } from './networkingClientOptions';

/** Options of requests that are cancelled by whoever keeps the options, or not at all. */
export class NetworkingClientOptionsBuilder {
  build<Raw extends boolean = false>(
    cancellable = false,
    skipCache = false,
    rawResponse?: Raw,
    authenticationToken?: string,
    uuid?: string,
    apiKey?: string,
  ): NetworkingClientOptions<Raw> {
    return {
      skipCache,
      rawResponse,
      cancelToken: cancellable ? createCancelToken() : undefined,
      authenticationToken,
      uuid,
      apiKey,
    };
  }

  /** The whole reply with the bytes of a file. */
  buildForFileDownload(
    cancellable: boolean,
    skipCache: boolean,
    authenticationToken?: string,
  ): NetworkingClientOptions<true> {
    return {
      ...this.build(cancellable, skipCache, true, authenticationToken),
      responseType: 'arraybuffer',
    };
  }
}

export const networkingClientOptionsBuilder = new NetworkingClientOptionsBuilder();
