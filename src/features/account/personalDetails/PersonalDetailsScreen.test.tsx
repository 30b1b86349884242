import '../../../app/registrationRoot';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Resource } from '../../../core/resource';
import { publisherSubscriberService } from '../../../core/services/events/publisherSubscriberService';
import { TOAST_EVENT_SHOW } from '../../../core/services/events/toast';
import { userStore } from '../../../core/stores/userStore';
import { Address, Phone } from '../../../core/user/contactInfo';
import { UserSubscription } from '../../../core/user/userSubscription';
import { anAccountOwner, someContactInfo } from '../accountBuilders';
import { leaveScreen, openAccountScreen, openRoute } from '../openAccountScreen';
import PersonalDetailsScreen from './PersonalDetailsScreen';
import { savePersonalDetailsAndContactInfo } from './savePersonalDetailsAndContactInfo';

jest.mock('./savePersonalDetailsAndContactInfo', () => ({ savePersonalDetailsAndContactInfo: jest.fn() }));
const save = jest.mocked(savePersonalDetailsAndContactInfo);
const onSaved = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  save.mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

const signIn = (name: string, contactInfo = someContactInfo()) =>
  userStore.setState({ user: new Resource(anAccountOwner(name, contactInfo)) });
const open = () =>
  openAccountScreen('PersonalDetailsScreen', PersonalDetailsScreen, {
    showPersonalInfoUpdateSuccess: onSaved,
    shouldCheckForErrors: false,
    userSubscription: UserSubscription.standard,
    hideContactSection: false,
    onDeleteAccountSuccess: jest.fn(),
  });
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const firstName = () => screen.getByLabelText('First name(s)').props.defaultValue;
const pressSave = () =>
  act(async () => {
    fireEvent.press(screen.getByText('Save'));
    await jest.advanceTimersByTimeAsync(0);
  });

test('details that arrive later are shown, unless something was typed by then', async () => {
  signIn('Giulia');
  await open();
  await act(async () => signIn('Giulietta'));
  expect(firstName()).toBe('Giulietta');
  await type('City', 'Milano');
  await act(async () => signIn('Julia'));
  expect(firstName()).toBe('Giulietta');
  await pressSave();
  const [, details, contactInfo] = save.mock.calls[0];
  expect(details.name).toBe('Giulietta');
  expect(contactInfo.address).toEqual({ ...someContactInfo().address, city: 'Milano' });
  expect(onSaved).toHaveBeenCalledTimes(1);
  expect(openRoute()).toBe('ProfileScreen');
});

test('the field in which somebody is about to type stays when the account is read anew', async () => {
  signIn('Giulia');
  await open();
  const field = screen.getByLabelText('City');
  await act(async () => signIn('Giulia'));
  expect(screen.getByLabelText('City')).toBe(field);
  const moved = someContactInfo();
  moved.address = new Address('Via Dante', '3', '20121', 'Milano');
  await act(async () => signIn('Giulia', moved));
  expect(screen.getByLabelText('City').props.defaultValue).toBe('Milano');
});

test('a save that fails keeps what was typed, leaves the traveller as it was, and says so', async () => {
  save.mockResolvedValue(false);
  signIn('Giulia');
  await open();
  await type('First name(s)', 'Ada');
  await type('Phone number', '');
  await pressSave();
  expect(userStore.getState().user.data).toEqual(anAccountOwner('Giulia'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('Something went wrong. Please try again')).toBeOnTheScreen();
  await pressSave();
  const [, details, contactInfo] = save.mock.calls[1];
  expect([details.name, contactInfo.phone?.number]).toEqual(['Ada', '']);
});

test('a new number needs its prefix', async () => {
  const contactInfo = someContactInfo();
  contactInfo.phone = new Phone(undefined, '5550123');
  signIn('Giulia', contactInfo);
  await open();
  await type('Phone number', '5550124');
  await pressSave();
  expect(save).not.toHaveBeenCalled();
  expect(screen.getByText("This field can't be empty")).toBeOnTheScreen();
  await type('Phone number', '');
  await pressSave();
  expect(save).toHaveBeenCalledTimes(1);
});

test.each([
  ['is led nowhere by the end of the save', true, []],
  ['still reads that the save has failed', false, ['Something went wrong. Please try again']],
])('who has left already %s', async (_case, isSaved, messages) => {
  let finish = (_isSaved: boolean) => undefined as unknown;
  save.mockReturnValue(
    new Promise((resolve) => {
      finish = resolve;
    }),
  );
  const onToast = jest.fn();
  publisherSubscriberService.subscribe(TOAST_EVENT_SHOW, onToast);
  signIn('Giulia');
  await open();
  await pressSave();
  await leaveScreen();
  await act(async () => finish(isSaved));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect([openRoute(), onSaved.mock.calls.length]).toEqual(['ProfileScreen', isSaved ? 1 : 0]);
  expect(onToast.mock.calls.map(([{ message }]) => message)).toEqual(messages);
  publisherSubscriberService.unsubscribe(TOAST_EVENT_SHOW);
});
