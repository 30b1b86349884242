import * as FileSystem from 'expo-file-system';
import * as SecureStore from 'expo-secure-store';
import { appState } from './appState';
import { EncryptedGroup } from './encryptedGroup';
import { encryptedStorage } from './encryptedStorage';

const write = jest.spyOn(SecureStore, 'setItemAsync');
const files: Map<string, Uint8Array> = Reflect.get(FileSystem, 'entries');
const texts = Array.from({ length: 200 }, (_, index) => `${index}: ${'a long text '.repeat(20)}`);

/** Encrypting takes real time. */
const settle = () => new Promise((resolve) => setImmediate(resolve));
async function pass(milliseconds: number) {
  for (let second = 0; second < milliseconds / 1000; second++) {
    await jest.advanceTimersByTimeAsync(1000);
    await settle();
  }
}

/** Leaves room for so many bytes more. As Android does, a full device keeps of a file what fits. */
function fillDevice(room: number) {
  const countBytes = () => [...files.values()].reduce((sum, { length }) => sum + length, 0);
  const limit = countBytes() + room;
  return jest.spyOn(FileSystem.File.prototype, 'write').mockImplementation(function (
    this: FileSystem.File,
    content,
  ) {
    files.set(this.uri, Buffer.from(content).subarray(0, limit - countBytes()));
  });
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
  await Promise.all([group.setItem('next', 'text of the next batch'), pass(3000)]);
  const restarted = new EncryptedGroup('trips');
  await expect(restarted.getItem('199')).resolves.toBe(texts[199]);
  await expect(restarted.getItem('next')).resolves.toBe('text of the next batch');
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

describe('long texts', () => {
  const [long, longer, short] = ['long '.repeat(20_000), 'longer '.repeat(20_000), 'short'];
  const { setItem: store } = encryptedStorage;
  const reads = jest.spyOn(encryptedStorage, 'getItem');
  const writes = jest.spyOn(encryptedStorage, 'setItem');

  const keep = (group: EncryptedGroup, texts: Record<string, string>) =>
    Promise.all([...Object.entries(texts).map(([name, text]) => group.setItem(name, text)), pass(9000)]);

  beforeEach(() => new EncryptedGroup('trips').clear());

  test('are read only when they are asked for, and written only when they have changed', async () => {
    // As an earlier version has left them.
    const earlier = { pass: long, voucher: longer, trip: 'old' };
    const kept = Object.entries(earlier).map(([name, text]) => [name, [text, null]]);
    await encryptedStorage.setItem('trips', JSON.stringify(kept));
    await keep(new EncryptedGroup('trips'), { trip: 'new' });

    const restarted = new EncryptedGroup('trips');
    reads.mockClear();
    writes.mockClear();
    await expect(restarted.getItem('trip')).resolves.toBe('new');
    await keep(restarted, { trip: short });
    expect(writes.mock.calls).toEqual([['trips', expect.stringMatching(/^.{1,99}$/)]]);
    await expect(restarted.getItem('pass')).resolves.toBe(long);
    expect(reads.mock.calls).toEqual([['trips'], ['trips.pass']]);
  });

  test.each([
    { change: 'a new one', before: null, after: long },
    { change: 'a newer one', before: long, after: longer },
    { change: 'a long one for a short one', before: short, after: long },
    { change: 'a short one for a long one', before: long, after: short },
    { change: 'a removal', before: long, after: null },
  ])('a sudden end between two writes leaves the old or the new: $change', async ({ before, after }) => {
    for (const endsAfter of [1, 2, 3]) {
      await keep(new EncryptedGroup('trips'), { other: longer, ...(before && { pass: before }) });
      const group = new EncryptedGroup('trips');
      for (let write = 1; write <= endsAfter; write++) {
        writes.mockImplementationOnce(store);
      }
      writes.mockRejectedValue(new Error('The phone is off'));
      const changing = after ? group.setItem('pass', after) : group.removeItem('pass');
      await Promise.allSettled([changing, group.setItem('voucher', long), pass(9000)]);
      writes.mockImplementation(store);

      const restarted = new EncryptedGroup('trips');
      expect([before, after]).toContain(await restarted.getItem('pass'));
      await expect(restarted.getItem('other')).resolves.toBe(longer);
      await restarted.clear();
    }
  });

  test('leave with a cleaning, also when their names can’t be read or they are just being written', async () => {
    await keep(new EncryptedGroup('trips'), { pass: long });
    await encryptedStorage.setItem('trips', 'damaged');
    const group = new EncryptedGroup('trips');
    let cleaning: Promise<void> | undefined;
    writes.mockImplementationOnce((place, text) => {
      cleaning = group.clear();
      return store(place, text);
    });
    await keep(group, { voucher: longer });
    await cleaning;
    const places = ['trips', 'trips.pass', 'trips.voucher'];
    await expect(Promise.all(places.map(encryptedStorage.getItem))).resolves.toEqual([null, null, null]);
  });

  const [oldTrip, newTrip] = ['old '.repeat(1000), 'new '.repeat(1000)];
  test.each([
    { before: 'nothing', has: null, trip: newTrip },
    { before: 'a short one', has: short, trip: newTrip },
    { before: 'a long one', has: long, trip: newTrip },
    // Earlier versions kept it in one file with all others, whose next one finds no room.
    { before: 'a long one of an earlier version', has: long, isEarlier: true, trip: oldTrip },
  ])('that find no room take nothing from a device that has $before', async ({ has, isEarlier, trip }) => {
    const earlier = { trip: oldTrip, ...(has && { pass: has }) };
    const kept = Object.entries(earlier).map(([name, text]) => [name, [text, null]]);
    await (isEarlier
      ? encryptedStorage.setItem('trips', JSON.stringify(kept))
      : keep(new EncryptedGroup('trips'), earlier));

    const group = new EncryptedGroup('trips');
    const fullDevice = fillDevice(24_000);
    const writing = [
      group.setItem('pass', longer),
      group.setItem('voucher', 'voucher'.repeat(3000)),
      group.setItem('trip', newTrip),
    ];
    const [{ status }] = await Promise.allSettled([...writing, pass(9000)]);
    fullDevice.mockRestore();
    expect(status).toBe('rejected');
    const restarted = new EncryptedGroup('trips');
    await expect(restarted.getItem('trip')).resolves.toBe(trip);
    await expect(restarted.getItem('pass')).resolves.toBe(has);
  });

  test('that leave too little room for their names give it back to the next texts', async () => {
    const group = new EncryptedGroup('trips');
    const fullDevice = fillDevice(long.length + 6000);
    await Promise.allSettled([group.setItem('pass', long), group.setItem('trip', oldTrip), pass(9000)]);
    await expect(group.getItem('pass')).resolves.toBe(long);
    await keep(group, { trip: newTrip }).finally(() => fullDevice.mockRestore());
    await expect(new EncryptedGroup('trips').getItem('trip')).resolves.toBe(newTrip);
  });
});
