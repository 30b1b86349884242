import { Resource } from '../../../core/resource';
import type { UserState } from '../../../core/stores/userStore';
import { PersonalDetails } from '../../../core/user/personalDetails';
import { sessions } from '../../../core/user/session/sessions';
import { TravelBuddy } from '../../../core/user/travelBuddy';
import type { User } from '../../../core/user/user';
import { Traveller } from '../cart/traveller';
import { _saveAsBuddies } from './saveAsBuddies';

const named = (name: string) => new PersonalDetails('F', name, 'Lind');
const ada = new TravelBuddy(0, named('Ada'));
const ben = new TravelBuddy(5, named('Ben'));
const travellers = (...names: string[]) => names.map((name) => new Traveller(named(name)));

const signedIn = { accountIdentifiers: { hashedAccountID: 'hash' } } as User;
const storage = { get: jest.fn(), save: jest.fn() };
const monitoring = { recordErrorByName: jest.fn() };
const aStore = (user: User | undefined, travelBuddies: TravelBuddy[]) => {
  storage.get.mockResolvedValue(travelBuddies);
  const state = { user: new Resource(user), travelBuddies } as UserState;
  return {
    getState: () => state,
    setState: (changes: Partial<UserState>) => void Object.assign(state, changes),
  };
};
const save = (list: Traveller[], store: ReturnType<typeof aStore>) =>
  // biome-ignore lint/suspicious/noExplicitAny: the store's overloads aren't needed
  _saveAsBuddies(list, store as any, storage, monitoring);

beforeEach(() => {
  jest.resetAllMocks();
  storage.save.mockResolvedValue(true);
});

test('adds new companions behind the old ones, and gives known ones back first', async () => {
  const store = aStore(signedIn, [ada, ben]);
  const result = await save(travellers('Cleo', 'Ada', 'Cleo'), store);
  const added = [new TravelBuddy(6, named('Cleo')), new TravelBuddy(7, named('Cleo'))];
  expect(result).toEqual([ada, ...added]);
  expect(storage.save).toHaveBeenCalledWith('hash', [ada, ben, ...added]);
  expect(store.getState().travelBuddies).toEqual([ada, ben, ...added]);
});

test('begins with the number 0, and writes nothing without a new companion', async () => {
  expect(await save(travellers('Ada'), aStore(signedIn, []))).toEqual([ada]);
  storage.save.mockClear();
  expect(await save(travellers('Ada'), aStore(signedIn, [ada]))).toEqual([ada]);
  expect(storage.save).not.toHaveBeenCalled();
});

test.each([
  ['the store has not loaded yet', []],
  ['another window has added', [ada]],
])('keeps stored companions that %s', async (_, loaded) => {
  const store = aStore(signedIn, loaded);
  storage.get.mockResolvedValue([ada, ben]);
  await save(travellers('Cleo'), store);
  expect(storage.save).toHaveBeenCalledWith('hash', [ada, ben, new TravelBuddy(6, named('Cleo'))]);
});

test('shows nothing of a traveller who has signed out meanwhile', async () => {
  const store = aStore(signedIn, [ada]);
  storage.save.mockImplementation(async () => {
    sessions.begin();
    store.setState({ travelBuddies: [] });
    return true;
  });
  await save(travellers('Ben'), store);
  expect(store.getState().travelBuddies).toEqual([]);
});

test.each([
  ['nobody is signed in', undefined, true, 'Error: User is missing'],
  ['the device refuses', signedIn, false, 'Error: Failed to store'],
])('changes and gives nothing when %s', async (_, user, isSaved, error) => {
  storage.save.mockResolvedValue(isSaved);
  const store = aStore(user, [ada]);
  expect(await save(travellers('Ben'), store)).toEqual([]);
  expect(store.getState().travelBuddies).toEqual([ada]);
  expect(monitoring.recordErrorByName).toHaveBeenCalledWith('OnSaveCheckoutTravelBuddySaveFailed', { error });
});
