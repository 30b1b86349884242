import * as SecureStore from 'expo-secure-store';
import { encryptedStorage } from './encryptedStorage';

const entries: Map<string, string> = Reflect.get(SecureStore, 'entries');

test('keeps texts longer than the key chain takes, and leaves no piece behind', async () => {
  const long = 'é€😀a'.repeat(1500);
  await encryptedStorage.setItem('buddies_a/b=', long);
  await expect(encryptedStorage.getItem('buddies_a/b=')).resolves.toBe(long);

  await encryptedStorage.setItem('buddies_a/b=', 'short');
  await expect(encryptedStorage.getItem('buddies_a/b=')).resolves.toBe('short');
  expect(entries.size).toBe(1);

  await encryptedStorage.setItem('buddies_a/b=', long);
  await encryptedStorage.removeItem('buddies_a/b=');
  await expect(encryptedStorage.getItem('buddies_a/b=')).resolves.toBeNull();
  expect(entries.size).toBe(0);
});

test('calls that nobody waited for take effect in their order', async () => {
  const texts = ['1'.repeat(5000), '2'.repeat(9000)];
  const writes = texts.map((text) => encryptedStorage.setItem('key', text));
  const read = encryptedStorage.getItem('key');
  const removal = encryptedStorage.removeItem('key');
  await Promise.all([...writes, removal]);
  await expect(read).resolves.toBe(texts[1]);
  expect(entries.size).toBe(0);
});

test('a text of which a piece is missing is a failure, not a shorter text', async () => {
  await encryptedStorage.setItem('key', 'x'.repeat(5000));
  entries.delete([...entries.keys()].find((name) => name !== 'key') ?? '');
  await expect(encryptedStorage.getItem('key')).rejects.toThrow('incomplete');
});
