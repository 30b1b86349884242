import * as SecureStore from 'expo-secure-store';
import { appState } from './appState';
import { EncryptedGroup } from './encryptedGroup';
import { encryptedStorage } from './encryptedStorage';

const write = jest.spyOn(SecureStore, 'setItemAsync');
const texts = Array.from({ length: 200 }, (_, index) => `${index}: ${'a long text '.repeat(20)}`);

/** Encrypting takes real time. */
const settle = () => new Promise((resolve) => setImmediate(resolve));
async function pass(milliseconds: number) {
  for (let second = 0; second < milliseconds / 1000; second++) {
    await jest.advanceTimersByTimeAsync(1000);
    await settle();
  }
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
});

test('texts that come together are written once, and read by the next start', async () => {
  const group = new EncryptedGroup('trips');
  const writes = texts.map((text, index) => group.setItem(String(index), text));
  await expect(group.getItem('7')).resolves.toBe(texts[7]);
  await pass(3000);
  await Promise.all(writes);
  expect(write.mock.calls.filter(([name]) => name === 'trips')).toHaveLength(1);
  const restarted = new EncryptedGroup('trips');
  await expect(restarted.getItem('199')).resolves.toBe(texts[199]);
  await restarted.clear();
  await expect(new EncryptedGroup('trips').getItem('199')).resolves.toBeNull();
});

test('nothing waits when the app leaves the screen', async () => {
  const subscribe = jest.spyOn(appState, 'subscribe');
  const group = new EncryptedGroup('trips');
  const writing = group.setItem('a', 'text');
  await settle();
  subscribe.mock.calls[0][0]('background');
  await writing;
  await expect(new EncryptedGroup('trips').getItem('a')).resolves.toBe('text');
  await group.clear();
});

test('a place that can’t be read gives way to what comes', async () => {
  await encryptedStorage.setItem('trips', 'damaged');
  const group = new EncryptedGroup('trips');
  await expect(group.getItem('a')).rejects.toThrow();
  const writes = [group.setItem('a', '1'), group.setItem('b', '2')];
  await pass(3000);
  await Promise.all(writes);
  const restarted = new EncryptedGroup('trips');
  await expect(Promise.all(['a', 'b'].map((name) => restarted.getItem(name)))).resolves.toEqual(['1', '2']);
  await group.clear();
});

test('a cleaning also takes what is still to be written', async () => {
  const group = new EncryptedGroup('trips');
  const writing = group.setItem('a', 'old');
  await settle();
  await group.clear();
  await pass(3000);
  await writing;
  await expect(new EncryptedGroup('trips').getItem('a')).resolves.toBeNull();
});

test('what has expired leaves with the next writing', async () => {
  const group = new EncryptedGroup('hints');
  const inSeconds = (seconds: number) => Date.now() / 1000 + seconds;
  const writes = [group.setItem('early', 'a', inSeconds(-1)), group.setItem('late', 'b', inSeconds(3600))];
  await pass(3000);
  await Promise.all(writes);
  const restarted = new EncryptedGroup('hints');
  await expect(restarted.getItem('early')).resolves.toBeNull();
  await expect(restarted.getItem('late')).resolves.toBe('b');
});
