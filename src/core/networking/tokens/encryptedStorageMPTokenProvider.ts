import { type EncryptedKeyValueStorage, encryptedKeyValueStorage } from '../storage/encryptedKeyValueStorage';
import { StorageKeys } from '../storage/storageKeys';

const TOKEN_KEY = StorageKeys.encryptedKeys.mpToken;

/** The multipurpose token of the distributed session, as the back ends sent it. */
export class EncryptedStorageMPTokenProvider {
  /** Nothing can be bought without the token, so one that the device can't store serves until the app ends. */
  private unwritten: string | undefined;

  constructor(
    private readonly storage: Pick<EncryptedKeyValueStorage, 'getItem' | 'setItem' | 'removeItem'>,
  ) {}

  async get(): Promise<string | undefined> {
    return this.unwritten ?? this.storage.getItem(TOKEN_KEY, true);
  }

  async set(token: string): Promise<boolean> {
    this.unwritten = token;
    const isWritten = await this.storage.setItem(TOKEN_KEY, token);
    if (isWritten && this.unwritten === token) {
      this.unwritten = undefined;
    }
    return isWritten;
  }

  remove(): Promise<boolean> {
    this.unwritten = undefined;
    return this.storage.removeItem(TOKEN_KEY);
  }
}

export const encryptedStorageMPTokenProvider = new EncryptedStorageMPTokenProvider(encryptedKeyValueStorage);
