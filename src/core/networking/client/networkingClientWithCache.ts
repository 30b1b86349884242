import { type HttpRequestConfiguration, httpClient } from '../../../platform/httpClient';
import { targetBrandAttributesRetriever } from '../../config/targetBrandAttributesRetriever';
import { readAddress } from '../../readAddress';
import type { LocalDeviceUtility } from '../../services/device/localDeviceUtility';
import type { APICachedResponse } from '../cache/apiCachedResponse';
import type { APICachedResponseManager } from '../cache/apiCachedResponseManager';
import type { CorvantaNetworkingClientDomainUrlProvider } from '../endpoints/corvantaNetworkingClientDomainUrlProvider';
import { NetworkingClientDomains } from '../endpoints/networkingClientDomains';
import type { NetworkingClientParameter } from '../endpoints/networkingClientParameter';
import type { NetworkingClientService } from '../endpoints/networkingClientService';
import { DistributedSessionConstants } from '../tokens/distributedSessionConstants';
import type { EncryptedAuthenticationTokenProvider } from '../tokens/encryptedAuthenticationTokenProvider';
import type { EncryptedStorageMPTokenProvider } from '../tokens/encryptedStorageMPTokenProvider';
import { type CreateTracingHeaders, TRACE_ID_HEADER } from './createTracingHeaders';
import {
  generateRandomId,
  type NetworkCall,
  NetworkCallTypes,
  publishLoggingEventForCall,
  publishLoggingEventForCallFromUrl,
  publishLoggingEventForError,
  publishLoggingEventForResponse,
} from './networkCallLog';
import { adaptNetworkError, type NetworkFailure } from './networkFailure';
import { type NetworkingClientOptions, SERVICES_DEFAULT_TIMEOUT_IN_SECONDS } from './networkingClientOptions';
import { type RawResponse, type Reply, toRawResponse, toReply } from './reply';
import { endOfRunningRead, followRead } from './runningReads';

/** Turns the data of a read into another form, for instance a file's bytes into text. */
export type ResponseParser = {
  canParse(options: NetworkingClientOptions<boolean>): boolean;
  parse(data: unknown): unknown;
};

type Parameters = readonly NetworkingClientParameter[];

type RequestConfiguration = HttpRequestConfiguration & { headers: Record<string, string> };

/** One request with everything that surrounds it. */
type Exchange<Raw extends boolean> = {
  call: NetworkCall;
  options: NetworkingClientOptions<Raw>;
  params: Parameters;
  body?: unknown;
  /** Where the reply is kept, for endpoints that keep theirs. */
  cache?: { read(): Promise<APICachedResponse | undefined>; save(data: unknown): Promise<void> };
  /** Without a configuration the call was answered from the cache. */
  publishCall(requestConfig?: HttpRequestConfiguration): void;
  isReplyPublished: boolean;
  /** The host isn't one of ours, so it gets none of the traveller's tokens. */
  isForeign: boolean;
  /** False for what an address names: its site may refuse that to somebody who is signed in. */
  endsSession?: false;
};

/** Played replies, for testers, come from a public service. */
const isForeignDomain = (domain: NetworkingClientDomains) => domain === NetworkingClientDomains.postman;

const NO_CACHE_HEADERS = { 'Cache-Control': 'no-cache', Pragma: 'no-cache', Expires: '0' };

type Headers = Record<string, string | undefined>;

const isWorthKeeping = (data: unknown, { isWorthKeeping: check }: NetworkingClientOptions<boolean>) =>
  check?.(data) ?? true;

function withoutEmptyValues(headers: Headers): Record<string, string> {
  const entries = Object.entries(headers);
  return Object.fromEntries(entries.filter((entry): entry is [string, string] => Boolean(entry[1])));
}

/** Fills the placeholders of a path, each parameter the first one of its key. */
function setupPath(path: string, parameters: Parameters): string {
  return parameters.reduce((filled, { key, value }) => filled.replace(key, () => String(value)), path);
}

/** The one way of every feature to the back ends. Requests fail with a `NetworkFailure`. */
export class NetworkingClientWithCache {
  constructor(
    private readonly apiCachedResponseManager: APICachedResponseManager,
    private readonly networkingClientDomainUrlProvider: Pick<
      CorvantaNetworkingClientDomainUrlProvider,
      'get'
    >,
    private readonly localDeviceUtility: Pick<LocalDeviceUtility, 'getUserAgent'>,
    private readonly mpTokenProvider: Pick<EncryptedStorageMPTokenProvider, 'get'>,
    private readonly authenticationTokenProvider: Pick<EncryptedAuthenticationTokenProvider, 'get'>,
    private readonly createTracingHeaders: CreateTracingHeaders,
    private readonly responseParser?: ResponseParser,
  ) {
    Object.assign(httpClient.defaults.headers.common, NO_CACHE_HEADERS);
  }

  async get<Raw extends boolean = false>(
    service: NetworkingClientService,
    pathParameters: Parameters,
    queryParameters: Parameters,
    options: NetworkingClientOptions<Raw>,
  ): Promise<Reply<Raw>> {
    return this.read(this.describe(NetworkCallTypes.Get, service, pathParameters, queryParameters, options));
  }

  async getFromUrl<Raw extends boolean = false>(
    url: string,
    serviceName: string,
    options: NetworkingClientOptions<Raw>,
    cacheExpirationInMinutes?: number,
  ): Promise<Reply<Raw>> {
    const call = {
      id: generateRandomId(),
      service: serviceName,
      // As it was read here: phones find other hosts in careless addresses, and this one may get the tokens.
      url: readAddress(url)?.href ?? url,
      callType: NetworkCallTypes.Get,
    };
    const { apiCachedResponseManager: cache } = this;
    const isOutdated = cache.followCleanings();
    return this.read({
      call,
      options,
      params: [],
      cache: cacheExpirationInMinutes
        ? {
            read: () => cache.getFromUrl(url),
            save: (data) => cache.saveFromUrl(url, cacheExpirationInMinutes, data, isOutdated),
          }
        : undefined,
      publishCall: (requestConfig) =>
        publishLoggingEventForCallFromUrl(call, options, cacheExpirationInMinutes, requestConfig),
      isReplyPublished: false,
      isForeign: !this.isOwnHost(url),
      endsSession: false,
    });
  }

  async post<Raw extends boolean = false>(
    service: NetworkingClientService,
    pathParameters: Parameters,
    queryParameters: Parameters,
    options: NetworkingClientOptions<Raw>,
    body?: unknown,
  ): Promise<Reply<Raw>> {
    const exchange = this.describe(
      NetworkCallTypes.Post,
      service,
      pathParameters,
      queryParameters,
      options,
      body,
    );
    const cached = await this.readCache(exchange);
    return cached ? toReply(cached, options) : this.send(exchange);
  }

  async put<Raw extends boolean = false>(
    service: NetworkingClientService,
    pathParameters: Parameters,
    options: NetworkingClientOptions<Raw>,
    body?: unknown,
  ): Promise<Reply<Raw>> {
    return this.send(this.describe(NetworkCallTypes.Put, service, pathParameters, [], options, body));
  }

  async delete<Raw extends boolean = false>(
    service: NetworkingClientService,
    pathParameters: Parameters,
    options: NetworkingClientOptions<Raw>,
    body?: unknown,
  ): Promise<Reply<Raw>> {
    return this.send(this.describe(NetworkCallTypes.Delete, service, pathParameters, [], options, body));
  }

  private describe<Raw extends boolean>(
    callType: NetworkCallTypes,
    service: NetworkingClientService,
    pathParams: Parameters,
    params: Parameters,
    options: NetworkingClientOptions<Raw>,
    body?: unknown,
  ): Exchange<Raw> {
    const url =
      this.networkingClientDomainUrlProvider.get(service.domain) + setupPath(service.path, pathParams);
    const call = { id: generateRandomId(), service: service.name, url, callType };
    const { apiCachedResponseManager: cache } = this;
    const isOutdated = cache.followCleanings(service.group);
    const isCached =
      service.cacheExpirationInMinutes &&
      (callType === NetworkCallTypes.Get || callType === NetworkCallTypes.Post);
    return {
      call,
      options,
      params,
      body,
      cache: isCached
        ? {
            read: () => cache.get(service, pathParams, params, body),
            save: (data) => cache.save(service, pathParams, params, data, body, isOutdated),
          }
        : undefined,
      publishCall: (requestConfig) =>
        publishLoggingEventForCall(call, {
          pathParams,
          params,
          networkingClientOptions: options,
          requestConfig,
          data: body,
        }),
      isReplyPublished: true,
      isForeign: isForeignDomain(service.domain),
    };
  }

  private async read<Raw extends boolean>(exchange: Exchange<Raw>): Promise<Reply<Raw>> {
    const { call, options, params, cache } = exchange;
    const cached = await this.readCache(exchange);
    if (cached) {
      return toReply(cached, options);
    }
    if (!cache) {
      return this.configureAndSend(exchange);
    }
    const id = JSON.stringify([call.url, params, options.authenticationToken]);
    const running = options.skipCache ? undefined : endOfRunningRead(id);
    if (running) {
      const cancellation = options.cancelToken?.token;
      await Promise.race(cancellation ? [running, cancellation.promise] : [running]);
      // Given up meanwhile, it fails as if it had been sent: a late answer would take the place of a newer one.
      return cancellation?.reason ? this.configureAndSend(exchange) : this.read(exchange);
    }
    const reply = this.configureAndSend(exchange);
    followRead(id, reply);
    return reply;
  }

  /** Without a configuration nothing is sent, and the caller gets that failure as it is. */
  private async configureAndSend<Raw extends boolean>(exchange: Exchange<Raw>): Promise<Reply<Raw>> {
    return this.send(exchange, await this.setupConfiguration(exchange));
  }

  private async readCache({
    options,
    cache,
    publishCall,
  }: Exchange<boolean>): Promise<RawResponse | undefined> {
    const cached = options.skipCache ? undefined : await cache?.read();
    if (!cached || !isWorthKeeping(cached.response, options)) {
      return undefined;
    }
    if (options.rawResponse) {
      publishCall();
    }
    return toRawResponse(cached);
  }

  private async send<Raw extends boolean>(
    exchange: Exchange<Raw>,
    configuration?: RequestConfiguration,
  ): Promise<Reply<Raw>> {
    const { call, options, cache, publishCall, isReplyPublished } = exchange;
    try {
      const requestConfig = configuration ?? (await this.setupConfiguration(exchange));
      call.id = requestConfig.headers[TRACE_ID_HEADER] ?? call.id;
      publishCall(requestConfig);
      const request = { ...requestConfig, method: call.callType, url: call.url };
      const answer = await httpClient.request<unknown>(request);
      const response = this.parse(answer, exchange);
      if (isReplyPublished) {
        // A sign-out has emptied the log: of who was signed in then nothing comes back.
        const isLate = answer.config.isSameSession?.() === false;
        publishLoggingEventForResponse(call, isLate ? { ...response, data: undefined } : response);
      }
      // Also after a forced reload, which thus refreshes the kept reply.
      if (isWorthKeeping(response.data, options)) {
        await cache?.save(response.data);
      }
      return toReply(response, options);
    } catch (error) {
      throw this.handleResponseError(error, call);
    }
  }

  private parse(response: RawResponse, { call, options }: Exchange<boolean>): RawResponse {
    const isRead = call.callType === NetworkCallTypes.Get;
    return isRead && this.responseParser?.canParse(options)
      ? { ...response, data: this.responseParser.parse(response.data) }
      : response;
  }

  private handleResponseError(error: unknown, call: NetworkCall): NetworkFailure {
    const { failure, logged, errorCode } = adaptNetworkError(error);
    publishLoggingEventForError(call, logged, errorCode);
    return failure;
  }

  /** The back ends, and the brand's account sites, which keep some documents. Never unencrypted. */
  private isOwnHost(url: string): boolean {
    const backEnds = Object.values(NetworkingClientDomains)
      .filter((domain) => !isForeignDomain(domain))
      .map((domain) => this.networkingClientDomainUrlProvider.get(domain));
    const sites = [...backEnds, ...targetBrandAttributesRetriever.getSecureAssociatedDomains()];
    const { protocol, origin } = readAddress(url) ?? {};
    return protocol === 'https:' && sites.some((site) => readAddress(site)?.origin === origin);
  }

  private async getTokens(options: NetworkingClientOptions<boolean>): Promise<Headers> {
    return {
      Authorization: options.authenticationToken,
      [DistributedSessionConstants.MPTokenHeader]: await this.mpTokenProvider.get(),
      [DistributedSessionConstants.KestTokenHeader]: await this.authenticationTokenProvider.get(true),
    };
  }

  private async setupConfiguration({
    params,
    options,
    call,
    body,
    isForeign,
    endsSession,
  }: Exchange<boolean>): Promise<RequestConfiguration> {
    const headers = withoutEmptyValues({
      ...(isForeign ? {} : await this.getTokens(options)),
      Uuid: options.uuid,
      'mobile-key': options.apiKey,
      'User-Agent': await this.localDeviceUtility.getUserAgent(),
    });
    const tracingHeaders = this.createTracingHeaders({
      appName: 'CvtApp',
      methodName: call.service,
      hostId: 'mobileApp',
    });
    return {
      timeout: (options.timeoutInSeconds || SERVICES_DEFAULT_TIMEOUT_IN_SECONDS) * 1000,
      cancelToken: options.cancelToken?.token,
      params: params.length ? Object.fromEntries(params.map(({ key, value }) => [key, value])) : undefined,
      data: body,
      responseType: options.responseType,
      isForeign,
      endsSession,
      headers: { ...headers, ...tracingHeaders },
    };
  }
}
