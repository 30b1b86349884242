import { EncryptedGroup } from '../../../platform/encryptedGroup';
import { isRecord } from '../../isRecord';
import { RunCounter } from '../../runCounter';
import { ErrorMonitoringApi } from '../../services/errorMonitoring/errorMonitoringApi';
import { userStore } from '../../stores/userStore';
import { NetworkingClientServiceGroup } from '../endpoints/networkingClientService';
import { EncryptedKeyValueStorage } from '../storage/encryptedKeyValueStorage';
import type { KeyValueStorage } from '../storage/keyValueStorage';
import { APICachedResponse } from './apiCachedResponse';

const { Generic, User } = NetworkingClientServiceGroup;

/** What a digest looks like: the name of a reply that an earlier version has kept. */
const EARLIER_NAME = /^[\da-f]{64}$/;

type GroupState = {
  replies: EncryptedKeyValueStorage;
  /** A run lasts from one cleaning of the group to the next. */
  runs: RunCounter;
  /** What the group's list names. */
  earlierKeys?: Promise<readonly string[]>;
};

const createGroup = (group: EncryptedGroup): GroupState => ({
  replies: new EncryptedKeyValueStorage(ErrorMonitoringApi.getInstance(), group),
  runs: new RunCounter(),
});

/** All managers share them. */
const groups: Record<NetworkingClientServiceGroup, GroupState> = {
  [Generic]: createGroup(new EncryptedGroup(Generic)),
  [User]: createGroup(new EncryptedGroup(User)),
};

/** Whose replies of a group may be kept and given; without an answer nobody's. */
const ownerIn = (group: NetworkingClientServiceGroup): string | undefined =>
  group === User ? userStore.getState().user.data?.accountIdentifiers.hashedAccountID : 'anyone';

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

/**
 * Keeps the replies of each group in one place, so that those of a traveller who signs out leave together. Should one
 * stay all the same, it answers nobody but that traveller.
 *
 * Earlier versions kept every reply by itself, without an owner, and listed those of a group in the plain storage. What
 * is listed still answers, until the first cleaning removes all of it.
 */
export class APICachedKeyGroupManager {
  constructor(
    private readonly storage: KeyValueStorage,
    private readonly earlierReplies: Pick<EncryptedKeyValueStorage, 'getItem' | 'removeItem' | 'clear'>,
    private readonly reader = new APICachedKeysGroupValueReader(),
  ) {}

  getGroupKey(group: NetworkingClientServiceGroup): string {
    return group === User ? 'api_cached_user_group_keys' : 'api_cached_generic_group_keys';
  }

  async read(group: NetworkingClientServiceGroup, key: string): Promise<APICachedResponse | undefined> {
    const owner = ownerIn(group);
    if (owner === undefined) {
      return undefined;
    }
    const stored = await groups[group].replies.getItem(key);
    if (isRecord(stored)) {
      return stored.owner === owner ? APICachedResponse.fromStored(stored) : undefined;
    }
    return this.adoptEarlierReply(group, key);
  }

  /** The reply answers from now on; true once it is written. */
  async write(group: NetworkingClientServiceGroup, key: string, reply: APICachedResponse): Promise<boolean> {
    const owner = ownerIn(group);
    if (owner === undefined) {
      return false;
    }
    return groups[group].replies.setItem(key, JSON.stringify({ owner, ...reply }), reply.expirationTimeStamp);
  }

  async clean(group: NetworkingClientServiceGroup): Promise<void> {
    const { replies, runs } = groups[group];
    runs.begin();
    groups[group].earlierKeys = Promise.resolve([]);
    await replies.clear();
    await Promise.all([
      ...Object.values(NetworkingClientServiceGroup).map((each) =>
        this.storage.removeItem(this.getGroupKey(each)),
      ),
      this.earlierReplies.clear((name) => EARLIER_NAME.test(name)),
    ]);
  }

  /** Tells later whether the group has been cleaned since: a reply to an earlier request may be another user's. */
  followCleanings(group: NetworkingClientServiceGroup): () => boolean {
    const isSameRun = groups[group].runs.join();
    return () => !isSameRun();
  }

  private async adoptEarlierReply(
    group: NetworkingClientServiceGroup,
    key: string,
  ): Promise<APICachedResponse | undefined> {
    const isCleaned = this.followCleanings(group);
    groups[group].earlierKeys ??= this.readEarlierKeys(group);
    if (!(await groups[group].earlierKeys)?.includes(key)) {
      return undefined;
    }
    const reply = APICachedResponse.fromStored(await this.earlierReplies.getItem(key));
    if (!reply || isCleaned()) {
      return undefined;
    }
    // A newer one may have come meanwhile.
    if (!(await groups[group].replies.getItem(key)) && !isCleaned()) {
      void this.write(group, key, reply).then(
        (isWritten) => isWritten && this.earlierReplies.removeItem(key),
      );
    }
    return reply;
  }

  private async readEarlierKeys(group: NetworkingClientServiceGroup): Promise<readonly string[]> {
    try {
      return this.reader.read(await this.storage.getItem(this.getGroupKey(group))) ?? [];
    } catch {
      // The next reply asks again.
      groups[group].earlierKeys = undefined;
      return [];
    }
  }
}
