import { type EncryptedKeyValueStorage, encryptedKeyValueStorage } from '../storage/encryptedKeyValueStorage';
import { StorageKeys } from '../storage/storageKeys';

/** The multipurpose token of the distributed session, as the back ends sent it. */
export class EncryptedStorageMPTokenProvider {
  constructor(private readonly storage: Pick<EncryptedKeyValueStorage, 'getItem' | 'setItem'>) {}

  get(): Promise<string | undefined> {
    return this.storage.getItem(StorageKeys.encryptedKeys.mpToken, true);
  }

  set(token: string): Promise<boolean> {
    return this.storage.setItem(StorageKeys.encryptedKeys.mpToken, token);
  }
}

export const encryptedStorageMPTokenProvider = new EncryptedStorageMPTokenProvider(encryptedKeyValueStorage);
