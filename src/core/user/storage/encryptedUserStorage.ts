import { isRecord } from '../../isRecord';
import {
  type EncryptedKeyValueStorage,
  encryptedKeyValueStorage,
} from '../../networking/storage/encryptedKeyValueStorage';
import { StorageKeys } from '../../networking/storage/storageKeys';
import type { User } from '../user';
import { StoredUserAdapter } from './storedUserAdapter';

const USER_KEY = StorageKeys.encryptedKeys.userSessionInfoV2;

/** Keeps the signed-in traveller across starts of the app. */
export class EncryptedUserStorage {
  constructor(
    private readonly storage: EncryptedKeyValueStorage,
    private readonly adapter: StoredUserAdapter,
  ) {}

  async get(): Promise<User | undefined> {
    const stored = await this.storage.getItem(USER_KEY);
    return isRecord(stored) ? this.adapter.adapt(stored, stored.signInPlatform) : undefined;
  }

  /** Fails when that can't be told: a storage that can't be read isn't empty. */
  async isEmpty(): Promise<boolean> {
    return (await this.storage.getItemToChange(USER_KEY)) === undefined;
  }

  set(user: User): Promise<boolean> {
    return this.storage.setItem(USER_KEY, JSON.stringify(user));
  }

  remove(): Promise<boolean> {
    return this.storage.removeItem(USER_KEY);
  }
}

export const encryptedUserStorage = new EncryptedUserStorage(
  encryptedKeyValueStorage,
  new StoredUserAdapter(),
);
