import * as FileSystem from 'expo-file-system';
import * as SecureStore from 'expo-secure-store';
import { NetworkingClientServiceGroup } from '../core/networking/endpoints/networkingClientService';
import { StorageKeys } from '../core/networking/storage/storageKeys';
import { encryptedStorage } from './encryptedStorage';

const entries: Map<string, string> = Reflect.get(SecureStore, 'entries');
const files: Map<string, Uint8Array> = Reflect.get(FileSystem, 'entries');
const long = 'é€😀a'.repeat(1500);
/** The key chain also holds the key of the files, and the names of its entries. */
const isText = (name: string) => !['encrypted_files_key', 'names-of-entries'].includes(name);
const countOf = () => [[...entries.keys()].filter(isText).length, files.size];

test('keeps texts longer than the key chain takes, unreadable and without leaving any behind', async () => {
  const key = 'buddies_a/b=';
  await encryptedStorage.setItem(key, long);
  await expect(encryptedStorage.getItem(key)).resolves.toBe(long);
  expect(countOf()).toEqual([1, 1]);
  expect(Buffer.concat([...files.values()]).includes('é€')).toBe(false);

  for (const text of [long.slice(2), 'short', 'é'.repeat(1500), long]) {
    await encryptedStorage.setItem(key, text);
    await expect(encryptedStorage.getItem(key)).resolves.toBe(text);
  }
  await encryptedStorage.removeItem(key);
  await expect(encryptedStorage.getItem(key)).resolves.toBeNull();
  expect(countOf()).toEqual([0, 0]);
});

test('calls that nobody waited for take effect in their order', async () => {
  const texts = ['1'.repeat(5000), '2'.repeat(9000)];
  const writes = texts.map((text) => encryptedStorage.setItem('key', text));
  const read = encryptedStorage.getItem('key');
  const removal = encryptedStorage.removeItem('key');
  await Promise.all([...writes, removal]);
  await expect(read).resolves.toBe(texts[1]);
  expect(countOf()).toEqual([0, 0]);
});

test('a file that is gone, as after a new installation, is no text; an altered one is a failure', async () => {
  await encryptedStorage.setItem('key', long);
  const [[name, content]] = files;
  files.delete(name);
  await expect(encryptedStorage.getItem('key')).resolves.toBeNull();
  files.set(name, content.with(20, content[20] ^ 1));
  await expect(encryptedStorage.getItem('key')).rejects.toThrow();
});

test('looks into the key chain once, and again after a write that failed', async () => {
  const look = jest.spyOn(SecureStore, 'getItemAsync');
  await encryptedStorage.setItem('key', 'first');
  await encryptedStorage.getItem('key');
  const looks = look.mock.calls.length;
  await encryptedStorage.getItem('key');
  expect(look).toHaveBeenCalledTimes(looks);
  const full = new Error('full');
  jest.spyOn(SecureStore, 'setItemAsync').mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  await expect(encryptedStorage.setItem('key', 'second')).rejects.toThrow('full');
  await expect(encryptedStorage.getItem('key')).resolves.toBe('first');
  expect(look).toHaveBeenCalledTimes(looks + 1);
});

test('a key chain that fails once is asked again', async () => {
  const busy = new Error('busy');
  jest.spyOn(SecureStore, 'setItemAsync').mockRejectedValueOnce(busy);
  await encryptedStorage.setItem('key', 'text');
  jest.spyOn(SecureStore, 'getItemAsync').mockRejectedValueOnce(busy);
  await expect(restart().getItem('key')).resolves.toBe('text');
  await encryptedStorage.removeItem('key');
});

describe('a text outlives', () => {
  const next = long.slice(2);

  beforeEach(() => encryptedStorage.setItem('key', long));
  afterEach(() => encryptedStorage.removeItem('key'));

  test('a new one whose entry the phone has taken but not kept', async () => {
    const kept = entries.get('key') ?? '';
    await encryptedStorage.setItem('key', next);
    entries.set('key', kept);
    await expect(restart().getItem('key')).resolves.toBe(long);
  });

  test.each([undefined, 0, 100])('a new one of whose file %p bytes are left', async (length) => {
    const write = jest.spyOn(FileSystem.File.prototype, 'write');
    await encryptedStorage.setItem('key', next);
    const [{ uri }] = write.mock.contexts;
    const content = files.get(uri);
    files.delete(uri);
    if (content && length !== undefined) {
      files.set(uri, content.slice(0, length));
    }
    await expect(restart().getItem('key')).resolves.toBe(long);
  });

  test('a new one for which there is no room', async () => {
    jest.spyOn(FileSystem.File.prototype, 'write').mockImplementation(() => undefined);
    await expect(encryptedStorage.setItem('key', next)).rejects.toThrow('no room');
    jest.restoreAllMocks();
    await expect(encryptedStorage.getItem('key')).resolves.toBe(long);
  });
});

test('a removal also takes the file of a write that ended before its entry', async () => {
  jest.spyOn(SecureStore, 'setItemAsync').mockRejectedValue(new Error('full'));
  await expect(encryptedStorage.setItem('key', long)).rejects.toThrow('full');
  jest.restoreAllMocks();
  await expect(encryptedStorage.getItem('key')).resolves.toBeNull();
  await encryptedStorage.removeItem('key');
  expect(countOf()).toEqual([0, 0]);
});

function restart(isFirstStart = false): typeof encryptedStorage {
  jest.resetModules();
  jest.doMock('expo-secure-store', () => SecureStore);
  jest.doMock('expo-file-system', () => FileSystem);
  jest.doMock('./firstStart', () => ({ isFirstStart: Promise.resolve(isFirstStart) }));
  return require('./encryptedStorage').encryptedStorage;
}

test('clears every entry, also those that were made by an earlier start', async () => {
  await encryptedStorage.setItem('first/token', 'short');
  await encryptedStorage.setItem('second', long);
  await restart().clear();
  expect(countOf()).toEqual([0, 0]);
});

test('a cleaning takes along only what is meant, and tells when a part of it stays', async () => {
  const names = ['trips', 'trips.1', 'token'];
  await Promise.all(names.map((name) => encryptedStorage.setItem(name, 'text')));
  jest.spyOn(SecureStore, 'deleteItemAsync').mockRejectedValueOnce(new Error('full'));
  await expect(encryptedStorage.clear((name) => name.startsWith('trips'))).rejects.toThrow('Not every');
  await expect(Promise.all(names.map(encryptedStorage.getItem))).resolves.toEqual(['text', null, 'text']);
  await encryptedStorage.clear();
});

test('many documents don’t keep an iPhone that gets the app anew from forgetting the former traveller’s companions', async () => {
  await encryptedStorage.setItem('companions', 'secret');
  for (let index = 0; index < 40; index++) {
    await encryptedStorage.setItem(`the long name of a boarding pass ${index}`, long);
  }
  files.clear();
  await expect(restart(true).getItem('companions')).resolves.toBeNull();
});

test('a new installation meets no former traveller, even when the list of names went with the old one', async () => {
  const { kestAuthToken, userSessionInfoV2, mpToken } = StorageKeys.encryptedKeys;
  const session = [
    kestAuthToken,
    userSessionInfoV2,
    mpToken,
    'identity_credentials',
    NetworkingClientServiceGroup.User,
  ];
  for (const name of [
    ...session,
    ...Array.from({ length: 100 }, (_, index) => `a long name of a text ${index}`),
  ]) {
    await encryptedStorage.setItem(name, 'secret');
  }
  // With the files still there only the plain storage was lost.
  for (const updated of [restart(), restart(true)]) {
    await expect(Promise.all(session.map(updated.getItem))).resolves.toEqual(session.map(() => 'secret'));
  }
  files.clear();
  const installed = restart(true);
  await expect(Promise.all(session.map(installed.getItem))).resolves.toEqual(session.map(() => null));
});

test('the first start is the one that finds the plain storage empty', async () => {
  const ask = async (answer: Promise<string[]>) => {
    jest.resetModules();
    jest.doMock('@react-native-async-storage/async-storage', () => ({ getAllKeys: () => answer }));
    return require('./firstStart.ios').isFirstStart;
  };
  await expect(ask(Promise.resolve([]))).resolves.toBe(true);
  await expect(ask(Promise.resolve(['search-store']))).resolves.toBe(false);
  await expect(ask(Promise.reject(new Error('locked')))).resolves.toBe(false);
});

test('a new phone that got the files without their key doesn’t keep them after a cleaning', async () => {
  await restart().setItem('key', long);
  entries.clear();
  await restart().clear();
  expect(countOf()).toEqual([0, 0]);
});
