import { Hosts } from '../../config/hosts';
import {
  type NetworkingClientOptionsBuilder,
  networkingClientOptionsBuilder,
} from '../../networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../networking/client/networkingClientWithCache';
import { UtilityNetworkingClientServiceProvider } from '../../networking/endpoints/utilityNetworkingClientServiceProvider';
import { type KeyValueStorage, keyValueStorage } from '../../networking/storage/keyValueStorage';
import { StorageKeys } from '../../networking/storage/storageKeys';
import {
  type EncryptedStorageMPTokenProvider,
  encryptedStorageMPTokenProvider,
} from '../../networking/tokens/encryptedStorageMPTokenProvider';
import {
  type QortivApiKeyProvider,
  qortivApiKeyProvider,
} from '../../networking/tokens/qortivApiKeyProvider';
import { networkingClientWithCache } from '../userSession';

const DISTRIBUTED_SESSION_VERSION = 2;
const VERSION_KEY = StorageKeys.networkKeys.mptTokenVersion;
const BRAND_WEB_SITE = process.env.EXPO_PUBLIC_SESSION_WEB_SITE || Hosts.webSite;

/**
 * The session that all back ends share with the app. Its multipurpose token comes in the header of replies,
 * where an interceptor stores it.
 */
export class TrelmoDistributedSessionService {
  /** The newest one that is under way. */
  private handshake: Promise<void> | undefined;

  constructor(
    private readonly client: Pick<NetworkingClientWithCache, 'post'>,
    private readonly optionsBuilder: Pick<NetworkingClientOptionsBuilder, 'build'>,
    private readonly apiKeyProvider: Pick<QortivApiKeyProvider, 'get'>,
    private readonly storage: Pick<KeyValueStorage, 'getItem' | 'setItem'>,
    private readonly tokenProvider: Pick<EncryptedStorageMPTokenProvider, 'get' | 'remove'>,
  ) {}

  /** A token of an earlier version of the session, or of one that can't be read, is of no use any more. */
  async verifyVersion(): Promise<void> {
    const version = await this.storage.getItem(VERSION_KEY);
    if (version !== undefined && !(Number(version) >= DISTRIBUTED_SESSION_VERSION)) {
      await this.removeSession();
    }
  }

  /** The token, for who can't go on without it: where there is none, one handshake brings it to all who wait. */
  async getToken(): Promise<string | undefined> {
    const token = await this.tokenProvider.get();
    if (token) {
      return token;
    }
    await (this.handshake ?? this.refreshSession());
    return this.tokenProvider.get();
  }

  /** Opens the session or renews it. A failure leaves everything as it was. */
  async refreshSession(): Promise<void> {
    const handshake = this.shakeHands();
    this.handshake = handshake;
    try {
      await handshake;
    } finally {
      if (this.handshake === handshake) {
        this.handshake = undefined;
      }
    }
  }

  async removeSession(): Promise<void> {
    await this.tokenProvider.remove();
  }

  private async shakeHands(): Promise<void> {
    const apiKey = this.apiKeyProvider.get();
    const options = this.optionsBuilder.build(false, false, false, undefined, undefined, apiKey);
    try {
      const endpoint = UtilityNetworkingClientServiceProvider.RefreshDistributedSession();
      await this.client.post(endpoint, [], [], options, { url: BRAND_WEB_SITE });
      await this.storage.setItem(VERSION_KEY, JSON.stringify(DISTRIBUTED_SESSION_VERSION));
    } catch {
      // The client has logged it, and the next handshake tries again.
    }
  }
}

export const trelmoDistributedSessionService = new TrelmoDistributedSessionService(
  networkingClientWithCache,
  networkingClientOptionsBuilder,
  qortivApiKeyProvider,
  keyValueStorage,
  encryptedStorageMPTokenProvider,
);
