import { type EncryptedKeyValueStorage, encryptedKeyValueStorage } from '../storage/encryptedKeyValueStorage';
import { StorageKeys } from '../storage/storageKeys';

const TOKEN_KEY = StorageKeys.encryptedKeys.kestAuthToken;

/** The account's access token. It is stored as "bearer " and the token, the form of the "Authorization" header. */
export class EncryptedAuthenticationTokenProvider {
  constructor(private readonly storage: EncryptedKeyValueStorage) {}

  async get(isBare = false): Promise<string | undefined> {
    const token = await this.storage.getItem(TOKEN_KEY, true);
    return isBare ? token?.replace('bearer', '').trim() : token;
  }

  set(token: string): Promise<boolean> {
    return this.storage.setItem(TOKEN_KEY, `bearer ${token}`);
  }

  remove(): Promise<boolean> {
    return this.storage.removeItem(TOKEN_KEY);
  }
}

export const encryptedAuthenticationTokenProvider = new EncryptedAuthenticationTokenProvider(
  encryptedKeyValueStorage,
);
