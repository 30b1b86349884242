import type { UnixDateGenerator } from '../../services/dates/unixDateGenerator';
import type { NetworkingClientParameter } from '../endpoints/networkingClientParameter';
import type { NetworkingClientService } from '../endpoints/networkingClientService';
import type { EncryptedKeyValueStorage } from '../storage/encryptedKeyValueStorage';
import type { APICachedKeyGroupManager } from './apiCachedKeyGroupManager';
import { APICachedResponse } from './apiCachedResponse';
import type { CryptoHashService } from './cryptoHashService';

type Parameters = readonly NetworkingClientParameter[];

/** Keeps replies encrypted on the device, each under a digest of its request, until they expire. */
export class APICachedResponseManager {
  constructor(
    private readonly storage: EncryptedKeyValueStorage,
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
    return this.groupManager.isBeingCleaned(service.group) ? undefined : this.read(key);
  }

  async getFromUrl(url: string): Promise<APICachedResponse | undefined> {
    return this.read(await this.hashService.encode(url));
  }

  /**
   * `isOutdated` comes from `followCleanings`, called before the request began: a reply that arrives after its
   * group was cleaned is not kept, or it would answer the next traveller.
   */
  async save(
    service: NetworkingClientService,
    pathParameters: Parameters,
    queryParameters: Parameters,
    response: unknown,
    body?: unknown,
    isOutdated: () => boolean = () => false,
  ): Promise<void> {
    const key = await this.generateKey(service, pathParameters, queryParameters, body);
    if (!key || isOutdated()) {
      return;
    }
    // Listed first: a cleaning that begins from here on finds the entry.
    await this.groupManager.add(service, key);
    if (!isOutdated()) {
      await this.write(key, service.cacheExpirationInMinutes ?? 0, response);
    }
  }

  async saveFromUrl(url: string, expirationInMinutes: number, response: unknown): Promise<void> {
    const key = await this.hashService.encode(url);
    if (key) {
      await this.write(key, expirationInMinutes, response);
    }
  }

  followCleanings(service: NetworkingClientService): () => boolean {
    return this.groupManager.followCleanings(service.group);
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

  private async read(key: string | undefined): Promise<APICachedResponse | undefined> {
    const entry = key ? APICachedResponse.fromStored(await this.storage.getItem(key)) : undefined;
    return entry && !this.dates.isAfter(this.dates.now(), entry.expirationTimeStamp) ? entry : undefined;
  }

  private async write(key: string, expirationInMinutes: number, response: unknown): Promise<void> {
    const now = this.dates.now();
    const entry = new APICachedResponse(now, this.dates.addMinutes(now, expirationInMinutes), response);
    await this.storage.setItem(key, JSON.stringify(entry));
  }
}
