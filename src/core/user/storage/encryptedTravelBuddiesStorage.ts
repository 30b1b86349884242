import {
  type EncryptedKeyValueStorage,
  encryptedKeyValueStorage,
} from '../../networking/storage/encryptedKeyValueStorage';
import { StorageKeys } from '../../networking/storage/storageKeys';
import { TravelBuddy } from '../travelBuddy';
import { personalDetailsIn, recordIn } from './storedFields';

export class StoredTravelBuddyAdapter {
  adapt(stored: unknown): TravelBuddy {
    const buddy = recordIn(stored);
    if (typeof buddy?.id !== 'number') {
      throw new Error('A stored travel buddy has no id');
    }
    return new TravelBuddy(buddy.id, personalDetailsIn(buddy.personalDetails));
  }
}

const keyOf = (hashedAccountID: string) => `${StorageKeys.encryptedKeys.travelBuddiesV2}_${hashedAccountID}`;

/** Every account on this device has a list of its own, which outlives a sign-out but not the account. */
export class EncryptedTravelBuddiesStorage {
  constructor(
    private readonly storage: EncryptedKeyValueStorage,
    private readonly adapter: StoredTravelBuddyAdapter,
  ) {}

  /** Fails when the list can't be read: taken for an empty one, it would be lost with the next change. */
  async get(hashedAccountID: string): Promise<TravelBuddy[]> {
    const stored = (await this.storage.getItemToChange(keyOf(hashedAccountID))) ?? [];
    if (!Array.isArray(stored)) {
      throw new Error('The stored travel buddies are no list');
    }
    return stored.map((buddy) => this.adapter.adapt(buddy));
  }

  save(hashedAccountID: string, buddies: readonly TravelBuddy[]): Promise<boolean> {
    return this.storage.setItem(keyOf(hashedAccountID), JSON.stringify(buddies));
  }

  remove(hashedAccountID: string): Promise<boolean> {
    return this.storage.removeItem(keyOf(hashedAccountID));
  }
}

export const encryptedTravelBuddiesStorage = new EncryptedTravelBuddiesStorage(
  encryptedKeyValueStorage,
  new StoredTravelBuddyAdapter(),
);
