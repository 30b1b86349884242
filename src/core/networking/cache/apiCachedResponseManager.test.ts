import { anAccountOwner } from '../../../features/account/accountBuilders';
import { encryptedStorage } from '../../../platform/encryptedStorage';
import { Resource } from '../../resource';
import { UnixDateGenerator } from '../../services/dates/unixDateGenerator';
import { userStore } from '../../stores/userStore';
import { AccountIdentifiers } from '../../user/user';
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
const newCache = () => new APICachedResponseManager(dates, newGroups(), new CryptoHashService());
const cache = newCache();

const endpoint = (path: string, group: NetworkingClientServiceGroup = User) =>
  new NetworkingClientService('Trips', NetworkingClientDomains.kestBe, path, group, 60);

function signIn(hashedAccountID?: string) {
  const user = anAccountOwner();
  user.accountIdentifiers = new AccountIdentifiers('1', hashedAccountID);
  userStore.setState({ user: new Resource(user) });
}

beforeEach(() => {
  now = START;
  signIn('ada');
});

afterEach(async () => {
  await newGroups().clean(User);
  await newGroups().clean(Generic);
});

// The first test: the app reads the list of an earlier version once.
test('what an earlier version has kept answers while its list names it, and leaves with the first cleaning', async () => {
  const keep = async (path: string) => {
    const key = (await cache.generateKey(endpoint(path), [], [])) ?? '';
    const entry = { savedTimestamp: START, expirationTimeStamp: START + 60, response: path };
    await encryptedStorage.setItem(key, JSON.stringify(entry));
    return key;
  };
  const keys = [await keep('/listed'), await keep('/unlisted')];
  const listKey = newGroups().getGroupKey(User);
  await plain.setItem(listKey, JSON.stringify([keys[0]]));
  const answers = () =>
    Promise.all(['/listed', '/unlisted'].map((path) => newCache().get(endpoint(path), [], [])));

  await expect(answers()).resolves.toEqual([expect.objectContaining({ response: '/listed' }), undefined]);
  await newGroups().clean(User);
  await expect(answers()).resolves.toEqual([undefined, undefined]);
  await expect(Promise.all(keys.map((key) => encryptedStorage.getItem(key)))).resolves.toEqual([null, null]);
  await expect(plain.getItem(listKey)).resolves.toBeUndefined();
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

test('cleaning a group removes its replies only, and files are the traveller’s', async () => {
  const address = 'https://a.b.example/voucher.pdf';
  await cache.save(endpoint('/trips'), [], [], 'trips');
  await cache.save(endpoint('/hints', Generic), [], [], 'hints');
  await cache.saveFromUrl(address, 5, 'file');
  await expect(cache.getFromUrl(address)).resolves.toMatchObject({ response: 'file' });
  await newGroups().clean(User);
  await expect(newCache().get(endpoint('/trips'), [], [])).resolves.toBeUndefined();
  await expect(cache.getFromUrl(address)).resolves.toBeUndefined();
  await expect(cache.get(endpoint('/hints', Generic), [], [])).resolves.toMatchObject({ response: 'hints' });
});

test('a reply that no cleaning has removed answers its own traveller only', async () => {
  await cache.save(endpoint('/trips'), [], [], 'trips of Ada');
  for (const other of ['bob', undefined]) {
    signIn(other);
    await expect(cache.get(endpoint('/trips'), [], [])).resolves.toBeUndefined();
  }
  signIn('ada');
  await expect(cache.get(endpoint('/trips'), [], [])).resolves.toMatchObject({ response: 'trips of Ada' });
});

test("a signed-out traveller's late reply is not kept", async () => {
  const isOutdated = cache.followCleanings();
  const early = cache.save(endpoint('/trips'), [], [], 'early', undefined, isOutdated);
  const cleaning = newGroups().clean(User);
  const late = cache.saveFromUrl('https://a.b.example/late.pdf', 5, 'late', isOutdated);
  await Promise.all([early, cleaning, late]);
  await expect(cache.get(endpoint('/trips'), [], [])).resolves.toBeUndefined();
  await expect(cache.getFromUrl('https://a.b.example/late.pdf')).resolves.toBeUndefined();
  await cache.save(endpoint('/trips'), [], [], 'next', undefined, cache.followCleanings());
  await expect(cache.get(endpoint('/trips'), [], [])).resolves.toMatchObject({ response: 'next' });
});
