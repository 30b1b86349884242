import '../../../app/registrationRoot';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Resource } from '../../../core/resource';
import { bookingsStore, initialState } from '../../../core/stores/bookingsStore';
import { areOtherTripsExpected } from '../../../core/stores/expectOtherTrips';
import { userStore } from '../../../core/stores/userStore';
import { networkingClientWithCache } from '../../../core/user/userSession';
import { navigationService } from '../../../navigation/navigationService';
import { anAccountOwner } from '../accountBuilders';
import { leaveScreen, openAccountScreen, openRoute } from '../openAccountScreen';
import AddLinkedEmailScreen from './AddLinkedEmailScreen';
import { adaptLinkedEmails } from './adaptLinkedEmails';
import EmailAndPasswordScreen from './EmailAndPasswordScreen';

const get = jest.spyOn(networkingClientWithCache, 'get');
const post = jest.spyOn(networkingClientWithCache, 'post');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  bookingsStore.setState(initialState);
  get.mockResolvedValue({
    data: { linked: ['giulia@mail.example', 'work@mail.example'], toLink: ['new@mail.example'] },
  });
  post.mockResolvedValue({ data: {} });
});
afterEach(() => jest.useRealTimers());

const press = async (testID: string, milliseconds = 300) =>
  act(async () => {
    fireEvent.press(screen.getByTestId(testID));
    await jest.advanceTimersByTimeAsync(milliseconds);
  });
const sent = () => post.mock.calls.map(([{ name }, , , , body]) => [name, body]);

test('the primary address comes first and once, those that wait come last', () => {
  const emails = adaptLinkedEmails({ linked: ['a@x.y', 'b@x.y', 'a@x.y'], toLink: ['b@x.y'] }, 'a@x.y');
  expect(emails).toEqual([
    { address: 'a@x.y', isPrimary: true, isAwaitingConfirmation: false },
    { address: 'b@x.y', isPrimary: false, isAwaitingConfirmation: false },
    { address: 'b@x.y', isPrimary: false, isAwaitingConfirmation: true },
  ]);
});

describe('the addresses of an account', () => {
  const open = async () => {
    userStore.setState({ user: new Resource(anAccountOwner()) });
    await openAccountScreen('EmailAndPasswordScreen', EmailAndPasswordScreen, {
      canChangePassword: false,
      primaryEmail: 'giulia@mail.example',
    });
    await act(() => jest.advanceTimersByTimeAsync(0));
  };

  test('an address is deleted after a question, and stays when the back end refuses', async () => {
    await open();
    post.mockResolvedValueOnce({ data: { errors: ['REFUSED'] } });
    await press('Email#1DeleteCta');
    await press('DeleteLinkedEmailPrimaryCTA');
    expect(screen.getByText('Something went wrong. Please try again')).toBeOnTheScreen();
    expect(screen.getByText('work@mail.example')).toBeOnTheScreen();
    expect(areOtherTripsExpected(bookingsStore.getState())).toBe(false);

    await press('Email#1DeleteCta');
    await press('DeleteLinkedEmailPrimaryCTA');
    expect(screen.getByText('Email address deleted')).toBeOnTheScreen();
    expect(screen.queryByText('work@mail.example')).toBeNull();
    expect(screen.getByText('new@mail.example')).toBeOnTheScreen();
    expect(sent()[1]).toEqual(['LinkedEmailDelete', { email: 'work@mail.example' }]);
    expect(areOtherTripsExpected(bookingsStore.getState())).toBe(true);
  });

  test('the message that confirms an address is sent again', async () => {
    await open();
    await press('Email#2ResendAlertBoxCTATestID');
    expect(sent()).toEqual([['LinkedEmailResendConfirmation', { origin: 'APP', email: 'new@mail.example' }]]);
    expect(screen.getByText('Email sent. Please check your inbox')).toBeOnTheScreen();
  });

  test('one that was confirmed meanwhile is shown so on the return from another screen', async () => {
    get.mockResolvedValueOnce({ data: { linked: [], toLink: ['new@mail.example', 'late@mail.example'] } });
    await open();
    expect(screen.getAllByText('Confirm your email address')).toHaveLength(2);
    get.mockResolvedValue({ data: { linked: ['new@mail.example'], toLink: ['late@mail.example'] } });
    await act(async () => navigationService.navigationRef.current?.navigate('AboutTheAppScreen'));
    await leaveScreen();
    await act(() => jest.advanceTimersByTimeAsync(0));
    expect(screen.getByText('new@mail.example')).toBeOnTheScreen();
    expect(screen.getByText('Confirm your email address')).toBeOnTheScreen();
  });

  test('don’t stay on the screen after a sign-out', async () => {
    await open();
    await act(async () => userStore.setState({ user: new Resource() }));
    expect(openRoute()).toBe('ProfileScreen');
  });

  test.each([undefined, {}, { data: { errors: ['REFUSED'], linked: [] } }, { data: { linked: 'none' } }])(
    'a reply like %j offers another try',
    async (reply) => {
      get.mockResolvedValueOnce(reply);
      await open();
      await act(async () => {
        fireEvent.press(screen.getByText('Try again'));
        await jest.advanceTimersByTimeAsync(0);
      });
      expect(screen.getByText('giulia@mail.example')).toBeOnTheScreen();
    },
  );
});

describe('another address', () => {
  const updateLinkedEmails = jest.fn();
  const open = () => openAccountScreen('AddLinkedEmailScreen', AddLinkedEmailScreen, { updateLinkedEmails });
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Email address'), text);

  test('is sent once it looks like one, and waits for its confirmation', async () => {
    await open();
    await type('new@mail');
    await press('AddNewEmailCTA');
    expect(screen.getByText('Email address not valid')).toBeOnTheScreen();
    await type(' new@mail.example ');
    await press('AddNewEmailCTA');
    expect(sent()).toEqual([['LinkedEmailAdd', { email: 'new@mail.example' }]]);
    expect(areOtherTripsExpected(bookingsStore.getState())).toBe(true);
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect(updateLinkedEmails).toHaveBeenCalledWith({
      address: 'new@mail.example',
      isPrimary: false,
      isAwaitingConfirmation: true,
    });
    expect(openRoute()).toBe('ProfileScreen');
  });

  test.each([
    [409, 'This email address is already linked to an account'],
    [500, 'Something went wrong. Please try again'],
  ])('that is refused with %i can be corrected', async (status, message) => {
    post.mockRejectedValueOnce({ errorType: 'NetworkServiceError', status });
    await open();
    await type('new@mail.example');
    await press('AddNewEmailCTA');
    expect(screen.getByText(message)).toBeOnTheScreen();
    await press('AddNewEmailCTA');
    expect(post).toHaveBeenCalledTimes(2);
  });

  test('closes no other screen when the traveller has left already', async () => {
    await open();
    await type('new@mail.example');
    await press('AddNewEmailCTA');
    await leaveScreen();
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect([openRoute(), updateLinkedEmails.mock.calls.length]).toEqual(['ProfileScreen', 1]);
  });
});
