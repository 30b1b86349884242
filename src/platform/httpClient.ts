import axios, {
  type AxiosAdapter,
  AxiosHeaders,
  type AxiosRequestConfig,
  type AxiosResponse,
  type CancelToken,
  type CancelTokenSource,
  isAxiosError,
} from 'axios';
import { resolveAddress } from './address';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Set on a configuration that is sent once more. */
    retry?: boolean;
    /**
     * Set with it when the traveller's token came with the request: refused again, it ends the session. False from the
     * beginning where a refusal says nothing about the session.
     */
    endsSession?: boolean;
    /** Goes to a host that isn't ours: a refusal there says nothing about the traveller's session. */
    isForeign?: boolean;
    /** Whether the traveller, or nobody, who was signed in when the request began still is. */
    isSameSession?: () => boolean;
  }
}

export type HttpRequestConfiguration = AxiosRequestConfig;
export type HttpResponse = AxiosResponse<unknown>;
export type HttpResponseType = AxiosRequestConfig['responseType'];
export type HttpCancelToken = CancelToken;

/** A browser names itself and complains of every request that tries to. */
function headersToSend(headers: AxiosHeaders): AxiosHeaders {
  const sent = new AxiosHeaders(headers);
  if (typeof document !== 'undefined') {
    sent.delete('User-Agent');
  }
  return sent;
}

/** Only the transport knows of the sandbox: interceptors, failures and replies show the address of production. */
const send: AxiosAdapter = async (configuration) => {
  const transport = axios.getAdapter(['xhr', 'http', 'fetch'], configuration);
  try {
    const response = await transport({
      ...configuration,
      url: resolveAddress(configuration.url ?? ''),
      headers: headersToSend(configuration.headers),
    });
    return { ...response, config: configuration };
  } catch (error) {
    if (isAxiosError(error)) {
      error.config = configuration;
    }
    throw error;
  }
};

/** The one instance that every request of the app goes through; interceptors are installed on it. */
export const httpClient = axios.create({ adapter: send });

/** A token cancels its request also when it is cancelled before the sending. */
export const createCancelSource = (): CancelTokenSource => axios.CancelToken.source();

export const isCancellation = (error: unknown): boolean => axios.isCancel(error);

/** A failure of the transport: with the reply, or with the request alone when none came. */
export const isTransportError = isAxiosError;
