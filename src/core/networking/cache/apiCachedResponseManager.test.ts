import { UnixDateGenerator } from '../../services/dates/unixDateGenerator';
import { NetworkingClientDomains } from '../endpoints/networkingClientDomains';
import { NetworkingClientService, NetworkingClientServiceGroup } from '../endpoints/networkingClientService';
import { EncryptedKeyValueStorage } from '../storage/encryptedKeyValueStorage';
import { KeyValueStorage } from '../storage/keyValueStorage';
import { APICachedKeyGroupManager } from './apiCachedKeyGroupManager';
import { APICachedResponseManager } from './apiCachedResponseManager';
import { CryptoHashService } from './cryptoHashService';

const { User, Generic } = NetworkingClientServiceGroup;
const START = 1_800_000_000;

let now = START;
const dates = new UnixDateGenerator();
jest.spyOn(dates, 'now').mockImplementation(() => now);

const plain = new KeyValueStorage();
const encrypted = new EncryptedKeyValueStorage({ recordErrorByName: jest.fn() });
const newGroups = () => new APICachedKeyGroupManager(plain, encrypted);
const newCache = () => new APICachedResponseManager(encrypted, dates, newGroups(), new CryptoHashService());
const cache = newCache();

const endpoint = (path: string, group: NetworkingClientServiceGroup = User) =>
  new NetworkingClientService('Trips', NetworkingClientDomains.kestBe, path, group, 60);
const listOf = (group: NetworkingClientServiceGroup) => plain.getItem(newGroups().getGroupKey(group), false);

beforeEach(async () => {
  now = START;
  await newGroups().clean(User);
  await newGroups().clean(Generic);
});

test('a reply answers until its last second, through every manager', async () => {
  await cache.save(endpoint('/trips'), [], [], { trips: [] });
  now = START + 3600;
  await expect(newCache().get(endpoint('/trips'), [], [])).resolves.toEqual({
    savedTimestamp: START,
    expirationTimeStamp: START + 3600,
    response: { trips: [] },
  });
  now += 1;
  await expect(cache.get(endpoint('/trips'), [], [])).resolves.toBeUndefined();
});

test('path, parameters and body tell requests apart', async () => {
  const a = { key: '{a}', value: 1 };
  const b = { key: '{b}', value: true };
  const keyOf = (...[path, query, body]: [(typeof a | typeof b)[], (typeof a | typeof b)[], unknown?]) =>
    cache.generateKey(endpoint('/x'), path, query, body);
  const keys = await Promise.all([
    keyOf([a, b], []),
    keyOf([b, a], []),
    keyOf([], [a, b]),
    keyOf([], [a, b], { c: 1 }),
  ]);
  expect(new Set(keys).size).toBe(4);
  await expect(keyOf([{ ...a, value: 7 }, b, a], [])).resolves.toBe(keys[0]);
});

test('cleaning a group removes its replies only, also after saves that ran at the same time', async () => {
  const paths = ['/1', '/2', '/3', '/1'];
  await Promise.all([
    ...paths.map((path) => newCache().save(endpoint(path), [], [], path)),
    cache.save(endpoint('/hints', Generic), [], [], 'hints'),
    cache.saveFromUrl('https://a.b.example/c', 5, 'file'),
  ]);
  await expect(listOf(User)).resolves.toHaveLength(3);
  await newGroups().clean(User);
  for (const path of paths) {
    await expect(cache.get(endpoint(path), [], [])).resolves.toBeUndefined();
  }
  await expect(listOf(User)).resolves.toBeUndefined();
  await expect(cache.get(endpoint('/hints', Generic), [], [])).resolves.toMatchObject({ response: 'hints' });
  await expect(cache.getFromUrl('https://a.b.example/c')).resolves.toMatchObject({ response: 'file' });
});

test("a signed-out traveller's late reply never answers the next one", async () => {
  const isOutdated = cache.followCleanings(endpoint('/trips'));
  const early = cache.save(endpoint('/trips'), [], [], 'early', undefined, isOutdated);
  const cleaning = newGroups().clean(User);
  await expect(cache.get(endpoint('/trips'), [], [])).resolves.toBeUndefined();
  const late = cache.save(endpoint('/trips'), [], [], 'late', undefined, isOutdated);
  await Promise.all([early, cleaning, late]);
  await expect(cache.get(endpoint('/trips'), [], [])).resolves.toBeUndefined();
  await cache.save(endpoint('/trips'), [], [], 'next', undefined, cache.followCleanings(endpoint('/trips')));
  await expect(cache.get(endpoint('/trips'), [], [])).resolves.toMatchObject({ response: 'next' });
});

test('an unreadable group list begins anew', async () => {
  await plain.setItem(newGroups().getGroupKey(User), '{"no":"list"}');
  await cache.save(endpoint('/trips'), [], [], 1);
  await expect(listOf(User)).resolves.toHaveLength(1);
});
