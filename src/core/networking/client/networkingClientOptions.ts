import type { HttpCancelToken, HttpResponseType } from '../../../platform/httpClient';

export type NetworkingClientCancelToken = {
  token: HttpCancelToken;
  cancel: (reason?: string) => void;
};

/** `Raw` is true for requests that resolve with the whole reply instead of its data. */
export type NetworkingClientOptions<Raw extends boolean = false> = {
  /** Don't answer from the cache. The reply is kept all the same. */
  skipCache: boolean;
  /** Tells a usable reply from a Wi-Fi's login page and the like, for calls whose replies are kept. */
  isWorthKeeping?: (data: unknown) => boolean;
  rawResponse?: Raw;
  cancelToken?: NetworkingClientCancelToken;
  /** Value of the "Authorization" header. */
  authenticationToken?: string;
  /** Value of the "Uuid" header. */
  uuid?: string;
  /** Value of the "mobile-key" header. */
  apiKey?: string;
  /** 30 when left out. */
  timeoutInSeconds?: number;
  responseType?: HttpResponseType;
  /** The id that the cancel token is registered under. */
  cancellableRequestId?: string;
};

export const SERVICES_DEFAULT_TIMEOUT_IN_SECONDS = 30;
