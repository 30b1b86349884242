import { createOperationQueue } from '../../../platform/operationQueue';
import { RunCounter } from '../../runCounter';
import {
  type NetworkingClientService,
  NetworkingClientServiceGroup,
} from '../endpoints/networkingClientService';
import type { EncryptedKeyValueStorage } from '../storage/encryptedKeyValueStorage';
import type { KeyValueStorage } from '../storage/keyValueStorage';

/** Every manager works on the same stored lists, so they share one queue. */
const inOrder = createOperationQueue();

type GroupState = {
  /** A run lasts from one cleaning of the group to the next. */
  runs: RunCounter;
  cleanings: number;
};

const groups: Record<NetworkingClientServiceGroup, GroupState> = {
  [NetworkingClientServiceGroup.Generic]: { runs: new RunCounter(), cleanings: 0 },
  [NetworkingClientServiceGroup.User]: { runs: new RunCounter(), cleanings: 0 },
};

/** The keys in a stored list; a list that can't be read counts as none. */
export class APICachedKeysGroupValueReader {
  read(text: string | undefined): string[] | undefined {
    try {
      const keys: unknown = JSON.parse(text ?? 'null');
      return Array.isArray(keys) ? keys.filter((key) => typeof key === 'string') : undefined;
    } catch {
      return undefined;
    }
  }
}

/** Lists the cached replies of each group, so that those of a traveller who signs out can be removed. */
export class APICachedKeyGroupManager {
  constructor(
    private readonly storage: KeyValueStorage,
    private readonly encryptedStorage: Pick<EncryptedKeyValueStorage, 'removeItem'>,
    private readonly reader = new APICachedKeysGroupValueReader(),
  ) {}

  getGroupKey(group: NetworkingClientServiceGroup): string {
    return group === NetworkingClientServiceGroup.User
      ? 'api_cached_user_group_keys'
      : 'api_cached_generic_group_keys';
  }

  add(service: NetworkingClientService, key: string): Promise<void> {
    const listKey = this.getGroupKey(service.group);
    return inOrder(async () => {
      const keys = (await this.readKeys(listKey)) ?? [];
      if (!keys.includes(key)) {
        await this.storage.setItem(listKey, JSON.stringify([...keys, key]));
      }
    });
  }

  async clean(group: NetworkingClientServiceGroup): Promise<void> {
    const state = groups[group];
    state.runs.begin();
    state.cleanings += 1;
    try {
      await inOrder(() => this.removeEntries(this.getGroupKey(group)));
    } finally {
      state.cleanings -= 1;
    }
  }

  /** Tells later whether the group has been cleaned since: a reply to an earlier request may be another user's. */
  followCleanings(group: NetworkingClientServiceGroup): () => boolean {
    const isSameRun = groups[group].runs.join();
    return () => !isSameRun();
  }

  isBeingCleaned(group: NetworkingClientServiceGroup): boolean {
    return groups[group].cleanings > 0;
  }

  private async readKeys(listKey: string): Promise<string[] | undefined> {
    return this.reader.read(await this.storage.getItem(listKey));
  }

  private async removeEntries(listKey: string): Promise<void> {
    const keys = await this.readKeys(listKey);
    if (!keys) {
      return;
    }
    for (const key of keys) {
      await this.encryptedStorage.removeItem(key);
    }
    await this.storage.removeItem(listKey);
  }
}
