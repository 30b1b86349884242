import { resolveAddress } from './address';
import { clock } from './clock';
import { keyValueStorage } from './keyValueStorage';
import { withinTime } from './withinTime';

export type RemoteConfigurationValue = string | boolean | number;
type Values = Readonly<Record<string, RemoteConfigurationValue>>;

export type RemoteConfigurationSettings = {
  /** Answers one JSON object, key to value. */
  address: string;
  minimumFetchIntervalMillis: number;
  fetchTimeoutMillis: number;
  /** What arrives later than that is kept for the next start. */
  longestWaitMillis: number;
};

/** What the last fetch gave, kept on the device for the next start. */
type Snapshot = { address: string; fetchedAt: number; values: Values };

const SNAPSHOT_KEY = 'remote_configuration';
const TRUE_TEXTS = ['1', 'true', 't', 'yes', 'y', 'on'];

let defaults: Values = {};
let settings: RemoteConfigurationSettings | undefined;
let snapshot: Snapshot | undefined;

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Structures are read as JSON text, as if they had been sent so. What has no text form is left out. */
function toValues(reply: unknown): Values {
  if (!isRecord(reply)) {
    throw new Error('Remote configuration is no JSON object');
  }
  const values: Record<string, RemoteConfigurationValue> = {};
  for (const [key, value] of Object.entries(reply)) {
    if (typeof value === 'string' || typeof value === 'boolean' || typeof value === 'number') {
      values[key] = value;
    } else if (value !== null) {
      values[key] = JSON.stringify(value);
    }
  }
  return values;
}

async function readSnapshot(): Promise<Snapshot | undefined> {
  try {
    const stored: unknown = JSON.parse((await keyValueStorage.getItem(SNAPSHOT_KEY)) ?? 'null');
    if (isRecord(stored) && typeof stored.address === 'string' && typeof stored.fetchedAt === 'number') {
      return { address: stored.address, fetchedAt: stored.fetchedAt, values: toValues(stored.values) };
    }
  } catch {
    // An unreadable snapshot counts as none: the defaults hold until the next fetch.
  }
  return undefined;
}

async function fetchValues(address: string, timeoutMillis: number): Promise<Values> {
  const cancellation = new AbortController();
  const timer = setTimeout(() => cancellation.abort(), timeoutMillis);
  try {
    const response = await fetch(address, { signal: cancellation.signal });
    if (!response.ok) {
      throw new Error(`Remote configuration answered ${response.status}`);
    }
    return toValues(await response.json());
  } finally {
    clearTimeout(timer);
  }
}

function read(key: string): RemoteConfigurationValue {
  if (snapshot && Object.hasOwn(snapshot.values, key)) {
    return snapshot.values[key];
  }
  return Object.hasOwn(defaults, key) ? defaults[key] : '';
}

/** Values that the company changes without a new version. Reads are synchronous and never fail. */
export const remoteConfiguration = {
  async setDefaults(values: Values): Promise<void> {
    defaults = values;
  },

  /** Also brings back what an earlier run fetched from the same address. */
  async setConfigSettings(newSettings: RemoteConfigurationSettings): Promise<void> {
    const address = resolveAddress(newSettings.address);
    const stored = await readSnapshot();
    settings = { ...newSettings, address };
    // The values of a sandbox change while one works on them.
    if (address !== newSettings.address) {
      settings.minimumFetchIntervalMillis = 0;
    }
    snapshot = stored?.address === address ? stored : undefined;
  },

  /** Fails when there is no answer in time: then the values in force stay. */
  async fetchAndActivate(): Promise<void> {
    if (!settings) {
      throw new Error('Remote configuration has no settings');
    }
    const { address, minimumFetchIntervalMillis, fetchTimeoutMillis, longestWaitMillis } = settings;
    const age = snapshot ? clock.now() - snapshot.fetchedAt : Number.NaN;
    if (age >= 0 && age < minimumFetchIntervalMillis) {
      return;
    }
    const fetched = fetchValues(address, fetchTimeoutMillis).then((values) => {
      const fresh = { address, fetchedAt: clock.now(), values };
      // Not kept on the device: the next start fetches again.
      keyValueStorage.setItem(SNAPSHOT_KEY, JSON.stringify(fresh)).catch(() => undefined);
      return fresh;
    });
    snapshot = await withinTime(fetched, longestWaitMillis);
  },

  getString: (key: string): string => String(read(key)),

  getBoolean: (key: string): boolean => TRUE_TEXTS.includes(String(read(key)).toLowerCase()),

  getNumber(key: string): number {
    const value = Number(read(key));
    return Number.isNaN(value) ? 0 : value;
  },
};
