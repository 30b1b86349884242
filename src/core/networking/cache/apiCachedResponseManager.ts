import type { UnixDateGenerator } from '../../services/dates/unixDateGenerator';
import type { NetworkingClientParameter } from '../endpoints/networkingClientParameter';
import {
  type NetworkingClientService,
  NetworkingClientServiceGroup,
} from '../endpoints/networkingClientService';
import type { APICachedKeyGroupManager } from './apiCachedKeyGroupManager';
import { APICachedResponse } from './apiCachedResponse';
import type { CryptoHashService } from './cryptoHashService';

/** Only documents of a booking are asked for by their address. */
const GROUP_OF_ADDRESSES = NetworkingClientServiceGroup.User;

type Parameters = readonly NetworkingClientParameter[];

/** Keeps replies encrypted on the device, each under a digest of its request, until they expire. */
export class APICachedResponseManager {
  constructor(
    private readonly dates: Pick<UnixDateGenerator, 'now' | 'addMinutes' | 'isAfter'>,
    private readonly groupManager: APICachedKeyGroupManager,
    private readonly hashService: CryptoHashService,
  ) {}

  async get(
    service: NetworkingClientService,
    pathParameters: Parameters,
    queryParameters: Parameters,
    body?: unknown,
  ): Promise<APICachedResponse | undefined> {
    const key = await this.generateKey(service, pathParameters, queryParameters, body);
    return this.read(service.group, key);
  }

  async getFromUrl(url: string): Promise<APICachedResponse | undefined> {
    return this.read(GROUP_OF_ADDRESSES, await this.hashService.encode(url));
  }

  /**
   * `isOutdated` comes from `followCleanings`, called before the request began: a reply that arrives after its
   * group was cleaned is not kept, or it would stay when its traveller has signed out.
   */
  async save(
    service: NetworkingClientService,
    pathParameters: Parameters,
    queryParameters: Parameters,
    response: unknown,
    body?: unknown,
    isOutdated?: () => boolean,
  ): Promise<void> {
    const key = await this.generateKey(service, pathParameters, queryParameters, body);
    this.write(service.group, key, service.cacheExpirationInMinutes ?? 0, response, isOutdated);
  }

  async saveFromUrl(
    url: string,
    expirationInMinutes: number,
    response: unknown,
    isOutdated?: () => boolean,
  ): Promise<void> {
    const key = await this.hashService.encode(url);
    this.write(GROUP_OF_ADDRESSES, key, expirationInMinutes, response, isOutdated);
  }

  followCleanings(group: NetworkingClientServiceGroup = GROUP_OF_ADDRESSES): () => boolean {
    return this.groupManager.followCleanings(group);
  }

  generateKey(
    { domain, path }: NetworkingClientService,
    pathParameters: Parameters,
    queryParameters: Parameters,
    body?: unknown,
  ): Promise<string | undefined> {
    const parts = [
      `${domain}${path}`,
      this.reduceStringify(pathParameters),
      this.reduceStringify(queryParameters),
      body === undefined ? '{}' : JSON.stringify(body),
    ];
    return this.hashService.encode(parts.join(':'));
  }

  reduceStringify(parameters: Parameters): string {
    return JSON.stringify(Object.fromEntries(parameters.map(({ key, value }) => [key, value])));
  }

  private async read(
    group: NetworkingClientServiceGroup,
    key: string | undefined,
  ): Promise<APICachedResponse | undefined> {
    const entry = key ? await this.groupManager.read(group, key) : undefined;
    return entry && !this.dates.isAfter(this.dates.now(), entry.expirationTimeStamp) ? entry : undefined;
  }

  private write(
    group: NetworkingClientServiceGroup,
    key: string | undefined,
    expirationInMinutes: number,
    response: unknown,
    isOutdated = () => false,
  ): void {
    if (key && !isOutdated()) {
      const now = this.dates.now();
      const entry = new APICachedResponse(now, this.dates.addMinutes(now, expirationInMinutes), response);
      // Nobody has to wait for the device.
      void this.groupManager.write(group, key, entry);
    }
  }
}
