import '../../../app/registrationRoot';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { encryptedAuthenticationTokenProvider } from '../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import { sessions } from '../../../core/user/session/sessions';
import { Auth0Service } from '../../../core/user/signIn/auth0Service';
import { networkingClientWithCache } from '../../../core/user/userSession';
import { openAccountScreen, openRoute } from '../openAccountScreen';
import ChangePasswordScreen from './ChangePasswordScreen';

const put = jest.spyOn(networkingClientWithCache, 'put');
const identity = Auth0Service.getInstance();

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  put.mockResolvedValue({ data: { token: 'new' } });
  await identity.saveCredentials({ accessToken: 'old', idToken: 'id' });
  await encryptedAuthenticationTokenProvider.set('old');
  await openAccountScreen('ChangePasswordScreen', ChangePasswordScreen);
});
afterEach(() => jest.useRealTimers());

const fill = async (oldPassword: string, newPassword: string, confirmation: string) => {
  await fireEvent.changeText(screen.getByTestId('OldPasswordTextInput'), oldPassword);
  await fireEvent.changeText(screen.getByTestId('NewPasswordTextInput'), newPassword);
  await fireEvent.changeText(screen.getByTestId('NewPasswordConfirmationTextInput'), confirmation);
};
const confirm = () =>
  act(async () => {
    fireEvent.press(screen.getByTestId('ChangePasswordConfirmCTA'));
    await jest.advanceTimersByTimeAsync(100);
  });
const storedTokens = async () => [
  await encryptedAuthenticationTokenProvider.get(true),
  (await identity.getCredentials()).accessToken,
];

test('the token that comes with the new password is the one of the next start, too', async () => {
  await fill('travel', 'travel-2', 'travel-2');
  await confirm();
  expect(put.mock.calls[0][3]).toEqual({ oldPassword: 'travel', newPassword: 'travel-2' });
  expect(await storedTokens()).toEqual(['new', 'new']);
  expect(screen.getByText('Your password has been changed')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(openRoute()).toBe('ProfileScreen');
});

test.each([
  ['', ' 1234567 ', '1234567', ['Enter your old password', 'Your new password is too short']],
  ['travel', '12345678', '12345679', ['Your new passwords don’t match']],
])('%j, %j and %j aren’t sent', async (oldPassword, newPassword, confirmation, messages) => {
  await fill(oldPassword, newPassword, confirmation);
  await confirm();
  for (const message of messages) {
    expect(screen.getByText(message)).toBeOnTheScreen();
  }
  expect(put).not.toHaveBeenCalled();
});

test.each([
  {
    reply: async () => Promise.reject({ errorType: 'NetworkServiceError', status: 401 }),
    message: 'Your old password is incorrect',
  },
  { reply: async () => ({ data: {} }), message: 'Something went wrong. Please try again' },
])('"$message" leaves everything as it was', async ({ reply, message }) => {
  put.mockImplementationOnce(reply);
  await fill('travel', 'travel-2', 'travel-2');
  await confirm();
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(await storedTokens()).toEqual(['old', 'old']);
});

test('a late token doesn’t sign anybody in again', async () => {
  put.mockImplementationOnce(async () => {
    sessions.begin();
    return { data: { token: 'new' } };
  });
  await fill('travel', 'travel-2', 'travel-2');
  await confirm();
  expect(await storedTokens()).toEqual(['old', 'old']);
});
