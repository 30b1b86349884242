import { encryptedStorage } from '../../../platform/encryptedStorage';
import { keyValueStorage as platformStorage } from '../../../platform/keyValueStorage';
import { JwtTokenDecoder } from '../../services/tools/jwtTokenDecoder';
import { EncryptedAuthenticationTokenProvider } from '../tokens/encryptedAuthenticationTokenProvider';
import { EncryptedStorageMPTokenProvider } from '../tokens/encryptedStorageMPTokenProvider';
import { JWTokenUUIDProvider } from '../tokens/jwTokenUUIDProvider';
import { EncryptedKeyValueStorage } from './encryptedKeyValueStorage';
import { KeyValueStorage } from './keyValueStorage';

const recordErrorByName = jest.fn();
const plain = new KeyValueStorage();
const encrypted = new EncryptedKeyValueStorage({ recordErrorByName });

afterEach(() => {
  jest.restoreAllMocks();
  recordErrorByName.mockClear();
});

test('both storages give texts and their JSON content, each with its own default', async () => {
  for (const storage of [plain, encrypted]) {
    await expect(storage.getItem('none', true)).resolves.toBeUndefined();
    await expect(storage.setItem('record', '{"a":1}')).resolves.toBe(true);
    await expect(storage.getItem('record', true)).resolves.toBe('{"a":1}');
    await expect(storage.getItem('record', false)).resolves.toEqual({ a: 1 });
  }
  await expect(plain.getItem('record')).resolves.toBe('{"a":1}');
  await expect(encrypted.getItem('record')).resolves.toEqual({ a: 1 });
  await expect(encrypted.removeItem('record')).resolves.toBe(true);
  await expect(encrypted.getItem('record')).resolves.toBeUndefined();
});

test('text that is no JSON fails in the plain storage and is recorded by the encrypted one, unquoted', async () => {
  await plain.setItem('text', 'secret');
  await encrypted.setItem('text', 'secret');
  await expect(plain.getItem('text', false)).rejects.toThrow(SyntaxError);
  await expect(encrypted.getItem('text')).resolves.toBeUndefined();
  expect(recordErrorByName).toHaveBeenCalledWith('FailedEncryptedStorageGetItem', {
    key: 'text',
    error: '{}',
  });
});

test('a failing device storage gives false', async () => {
  jest.spyOn(platformStorage, 'setItem').mockRejectedValue(new Error('full'));
  jest.spyOn(encryptedStorage, 'setItem').mockRejectedValue({ code: 'E1' });
  jest.spyOn(encryptedStorage, 'removeItem').mockRejectedValue({ code: 'E2' });
  await expect(plain.setItem('a', 'b')).resolves.toBe(false);
  await expect(encrypted.setItem('a', 'b')).resolves.toBe(false);
  await expect(encrypted.removeItem('a')).resolves.toBe(false);
  expect(recordErrorByName.mock.calls).toEqual([
    ['FailedEncryptedStorageSetItem', { key: 'a', error: '{"code":"E1"}' }],
    ['FailedEncryptedStorageRemoveItem', { key: 'a', error: '{"code":"E2"}' }],
  ]);
});

test('the account token is stored with its "bearer" word and given with or without it', async () => {
  const tokens = new EncryptedAuthenticationTokenProvider(encrypted);
  await expect(tokens.get()).resolves.toBeUndefined();
  await tokens.set('abc');
  await expect(tokens.get()).resolves.toBe('bearer abc');
  await expect(tokens.get(true)).resolves.toBe('abc');
  await tokens.remove();
  await expect(tokens.get(true)).resolves.toBeUndefined();
});

test('the uuid comes from the multipurpose token and fails without one', async () => {
  const tokens = new EncryptedStorageMPTokenProvider(encrypted);
  const uuids = new JWTokenUUIDProvider({ getToken: () => tokens.get() }, new JwtTokenDecoder());
  await expect(uuids.get()).rejects.toThrow();
  const claims = Buffer.from('{"uuid":"u-1"}').toString('base64url');
  await tokens.set(`e30.${claims}.x`);
  await expect(uuids.get()).resolves.toBe('u-1');
});

test('a multipurpose token that the device can’t write serves until the next one comes or it is removed', async () => {
  const tokens = new EncryptedStorageMPTokenProvider(encrypted);
  const write = jest.spyOn(encryptedStorage, 'setItem');
  write.mockRejectedValueOnce(new Error('full'));
  await expect(tokens.set('first')).resolves.toBe(false);
  await expect(tokens.get()).resolves.toBe('first');
  await tokens.set('second');
  await expect(tokens.get()).resolves.toBe('second');
  write.mockRejectedValueOnce(new Error('full'));
  await tokens.set('third');
  await tokens.remove();
  await expect(tokens.get()).resolves.toBeUndefined();
});
