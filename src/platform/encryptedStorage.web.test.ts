import { encryptedStorage } from './encryptedStorage.web';

const commit = jest.fn();
const answer = (result?: unknown) => {
  const request = { result, onsuccess: () => undefined };
  void Promise.resolve().then(() => request.onsuccess());
  return request;
};
const objectStore = (name: string) => ({
  get: () => answer(name === 'keys' ? 'the key' : undefined),
  put: () => answer(),
});
const transaction = { error: new Error('full'), onabort: () => undefined, commit };
const database = {
  transaction: (name: string) => Object.assign(transaction, { objectStore: () => objectStore(name) }),
  onclose: () => undefined,
};
const opening = { result: database, onsuccess: () => undefined };
const open = jest.fn((): object => opening);
Object.assign(globalThis, { indexedDB: { open } });

test('a browser that doesn’t answer keeps nobody waiting for long, and is heard when it answers after all', async () => {
  jest.useFakeTimers();
  const first = expect(encryptedStorage.getItem('token')).rejects.toThrow('in time');
  await jest.advanceTimersByTimeAsync(4000);
  await first;
  await expect(encryptedStorage.getItem('token')).rejects.toThrow('in time');

  opening.onsuccess();
  await jest.advanceTimersByTimeAsync(0);
  await expect(encryptedStorage.getItem('token')).resolves.toBeNull();
  // Of the key and of the text: neither holds up the next page when this one is left.
  expect(commit).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a database that the browser has closed is opened anew', async () => {
  open.mockImplementation(() => answer(database));
  await encryptedStorage.getItem('token');
  open.mockClear();
  database.onclose();
  await expect(encryptedStorage.getItem('token')).resolves.toBeNull();
  expect(open).toHaveBeenCalledTimes(1);
});

test('a text for which there is no room is not told as written', async () => {
  jest.spyOn(crypto.subtle, 'encrypt').mockResolvedValue(new ArrayBuffer(1));
  // The request itself has succeeded by then.
  commit.mockImplementation(() => setImmediate(() => transaction.onabort()));
  await expect(encryptedStorage.setItem('token', 'text')).rejects.toThrow('full');
});
