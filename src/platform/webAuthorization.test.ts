import { refreshAsync, TokenError } from 'expo-auth-session';
import { authorize, renew } from './webAuthorization';

const mockOpenPage = jest.fn();
jest.mock('expo-auth-session', () => ({
  makeRedirectUri: () => 'vantoro://signin',
  AuthRequest: class {
    promptAsync = () => mockOpenPage();
  },
  refreshAsync: jest.fn(),
  TokenError: class extends Error {
    code: string;
    description: string;
    constructor({ error, error_description: description }: Record<string, string>) {
      super(description);
      this.code = error;
      this.description = description;
    }
  },
}));

const tenant = { domain: 'login.example', clientId: 'app' };

test.each([
  ['', 'cancelled'],
  ['End-User aborted interaction', 'cancelled'],
  ['User did not authorize the request', 'cancelled'],
  ['EMAIL_VERIFICATION_PENDING', 'access_denied: EMAIL_VERIFICATION_PENDING'],
  ['user is blocked', 'access_denied: user is blocked'],
])('a page that denies access with "%s" is told as "%s"', async (description, message) => {
  const params = { error: 'access_denied', error_description: description };
  mockOpenPage.mockResolvedValueOnce({ type: 'error', params });
  await expect(authorize(tenant, {})).rejects.toThrow(message);
});

test.each([
  ['invalid_grant', 'Unknown or invalid refresh token.', true],
  ['unauthorized', 'user is blocked', true],
  ['server_error', 'Try again later', false],
])('a renewal refused as %s, "%s", ends the session: %s', async (error, reason, isEnd) => {
  jest.mocked(refreshAsync).mockRejectedValueOnce(new TokenError({ error, error_description: reason }));
  const failure = await renew(tenant, 'refresh', {}).catch(String);
  expect(String(failure).includes('trying to use the refresh token')).toBe(isEnd);
});
