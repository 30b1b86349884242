import '../../../app/registrationRoot';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Resource } from '../../../core/resource';
import { userStore } from '../../../core/stores/userStore';
import { ContactInfo } from '../../../core/user/contactInfo';
import { PersonalDetails } from '../../../core/user/personalDetails';
import { encryptedTravelBuddiesStorage } from '../../../core/user/storage/encryptedTravelBuddiesStorage';
import { TravelBuddy } from '../../../core/user/travelBuddy';
import { AccountIdentifiers, User } from '../../../core/user/user';
import { encryptedStorage } from '../../../platform/encryptedStorage';
import { aDay, anAccountOwner, somePersonalDetails } from '../accountBuilders';
import { leaveScreen, openAccountScreen, openRoute } from '../openAccountScreen';
import TravelBuddiesScreen from './TravelBuddiesScreen';
import TravelBuddyDetailsScreen from './TravelBuddyDetailsScreen';

const aBuddy = (id: number, name: string) => new TravelBuddy(id, somePersonalDetails(name));
const [ada, kim, zoe] = [aBuddy(3, 'Ada'), aBuddy(0, 'Kim'), aBuddy(1, 'Zoe')];
const onSave = jest.fn();
const onDelete = jest.fn();

const stored = async () => (await encryptedTravelBuddiesStorage.get('hash')).map(describeBuddy);
const shown = () => userStore.getState().travelBuddies.map(describeBuddy);
const describeBuddy = ({ id, personalDetails: { name } }: TravelBuddy) => `${id} ${name}`;

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await encryptedTravelBuddiesStorage.save('hash', [kim, ada, zoe]);
  userStore.setState({ user: new Resource(anAccountOwner()), travelBuddies: [ada, kim, zoe] });
});
afterEach(() => jest.useRealTimers());

const open = (travelBuddy?: TravelBuddy) =>
  openAccountScreen('TravelBuddyDetailsScreen', TravelBuddyDetailsScreen, {
    onSave,
    onDelete,
    canDelete: travelBuddy !== undefined,
    travelBuddy,
  });
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const press = async (text: string) =>
  act(async () => {
    fireEvent.press(screen.getByText(text));
    await jest.advanceTimersByTimeAsync(10);
  });

test('a changed companion takes its place by name, without a prior change in the list', async () => {
  await open(zoe);
  expect(screen.getByText('12 Apr 1988')).toBeOnTheScreen();
  await type('First name(s)', ' Berta ');
  expect(zoe.personalDetails.name).toBe('Zoe');
  await press('Done');
  expect(shown()).toEqual(['3 Ada', '1 Berta', '0 Kim']);
  expect(await stored()).toEqual(shown());
  const details = new PersonalDetails('F', 'Berta', 'Marchetti', undefined, aDay('1988-04-12'));
  expect(onSave.mock.lastCall[0]).toEqual(new TravelBuddy(1, details));
  expect(openRoute()).toBe('ProfileScreen');
});

test.each([
  ['aren’t loaded yet, just after a sign-in', []],
  ['were added in another window', [kim, zoe]],
])('a change keeps the companions that %s', async (_case, travelBuddies) => {
  userStore.setState({ travelBuddies });
  await open(zoe);
  await type('First name(s)', 'Berta');
  await press('Done');
  expect(await stored()).toEqual(['3 Ada', '1 Berta', '0 Kim']);
  expect(shown()).toEqual(await stored());
});

test('a list that can’t be read is no empty list: nothing is written over it', async () => {
  userStore.setState({ travelBuddies: [] });
  await open(zoe);
  await type('First name(s)', 'Berta');
  jest.spyOn(encryptedStorage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  await press('Done');
  expect(screen.getByText('Something went wrong. Please try again')).toBeOnTheScreen();
  expect(await stored()).toHaveLength(3);
});

test('a new companion needs everything, where blanks are nothing, and is saved as chosen', async () => {
  await open();
  await type('First name(s)', '   ');
  await press('Done');
  expect(screen.getAllByText("This field can't be empty")).toHaveLength(3);
  expect(await stored()).toHaveLength(3);

  await press('Ms');
  await type('First name(s)', 'Bo');
  await type('Surname(s)', 'Lind');
  await press('Date of birth');
  const nativeEvent = { timestamp: Date.parse('1990-05-17T22:30:00Z') };
  await fireEvent(screen.getByTestId('DatePicker'), 'change', { nativeEvent });
  await press('Confirm');
  await press('Done');
  const details = new PersonalDetails('F', 'Bo', 'Lind', undefined, aDay('1990-05-17'));
  expect(onSave).toHaveBeenCalledWith(new TravelBuddy(4, details));
});

test('born on the first of January 1970, a companion is complete', async () => {
  await open(new TravelBuddy(1, new PersonalDetails('F', 'Zoe', 'Lind', undefined, aDay('1970-01-01'))));
  expect(screen.getByText('1 Jan 1970')).toBeOnTheScreen();
  await press('Done');
  expect(onSave).toHaveBeenCalledTimes(1);
});

test('a new id is above all others', async () => {
  const { saveTravelBuddy } = jest.requireActual('./changeTravelBuddies');
  expect(await saveTravelBuddy(somePersonalDetails('Bo'))).toMatchObject({ id: 4 });
  userStore.setState({ travelBuddies: [] });
  await encryptedTravelBuddiesStorage.remove('hash');
  expect(await saveTravelBuddy(somePersonalDetails('Bo'))).toMatchObject({ id: 0 });
});

test.each([
  {
    case: 'can’t be written',
    prepare: () => jest.spyOn(encryptedTravelBuddiesStorage, 'save').mockResolvedValueOnce(false),
  },
  {
    case: 'has no account',
    prepare: () => {
      const nameless = new User(
        new AccountIdentifiers('1'),
        'google',
        somePersonalDetails(),
        new ContactInfo(),
      );
      userStore.setState({ user: new Resource(nameless) });
    },
  },
])('a list that $case says so and keeps what was typed', async ({ prepare }) => {
  prepare();
  await open(zoe);
  await type('First name(s)', 'Berta');
  await press('Done');
  expect(screen.getByText('Something went wrong. Please try again')).toBeOnTheScreen();
  expect(shown()).toEqual(['3 Ada', '0 Kim', '1 Zoe']);
  expect([onSave.mock.calls.length, openRoute()]).toEqual([0, 'TravelBuddyDetailsScreen']);
});

test('a companion is deleted after a question, and only one screen closes', async () => {
  await open(kim);
  await press('Remove buddy');
  await act(async () => {
    const confirm = screen.getByTestId('DeleteTravelBuddyPrimaryCTA');
    fireEvent.press(confirm);
    fireEvent.press(confirm);
    await jest.advanceTimersByTimeAsync(10);
  });
  expect([await stored(), openRoute()]).toEqual([['3 Ada', '1 Zoe'], 'ProfileScreen']);
  expect(onDelete).toHaveBeenCalledTimes(1);
});

test('the list follows who is signed in', async () => {
  await openAccountScreen('TravelBuddiesScreen', TravelBuddiesScreen);
  expect(screen.getByText('Ada Marchetti')).toBeOnTheScreen();
  await act(async () => userStore.setState({ travelBuddies: [] }));
  expect(screen.getByText(/saving your family and friends/)).toBeOnTheScreen();
  await act(async () => userStore.setState({ user: new Resource() }));
  expect(screen.getByText('Sign in')).toBeOnTheScreen();
  await leaveScreen();
});
