import { exchangeCodeAsync, refreshAsync, TokenError } from 'expo-auth-session';
import { Platform } from 'react-native';
import { clock } from './clock';
import { CredentialsManager } from './credentialsManager';
import { holdSignInReturn } from './signInReturn';
import { authorize, renew, resume } from './webAuthorization';

// Its animations take their time.
jest.mock('./modalQueue', () => ({ modalQueue: { during: (show: () => unknown) => show() } }));

const mockOpenPage = jest.fn();
let mockPages = 0;
jest.mock('expo-auth-session', () => ({
  makeRedirectUri: () => 'vantoro://signin',
  AuthRequest: class {
    state: string;
    codeVerifier?: string;
    constructor({ state }: { state?: string }) {
      mockPages += state ? 0 : 1;
      this.state = state ?? `page${mockPages}`;
    }
    async makeAuthUrlAsync() {
      this.codeVerifier = `proof of ${this.state}`;
    }
    promptAsync = () => mockOpenPage();
    parseReturnUrl = (link: string) => ({
      type: 'success',
      params: Object.fromEntries(new URLSearchParams(link.split('?')[1])),
    });
  },
  exchangeCodeAsync: jest.fn(async () => ({ accessToken: 'token' })),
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

test('what a link says that doesn’t come from the page is ignored', async () => {
  const params = { error: 'x', error_description: 'EMAIL_VERIFICATION_PENDING' };
  const error = { code: 'state_mismatch', message: 'The states do not match' };
  mockOpenPage.mockResolvedValueOnce({ type: 'error', params, error });
  await expect(authorize(tenant, {})).rejects.toThrow(error.message);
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

describe('on Android, where a page counts as closed once the traveller looks at the app,', () => {
  const leavePage = async () => {
    mockOpenPage.mockResolvedValueOnce({ type: 'dismiss' });
    await expect(authorize(tenant, {})).rejects.toThrow('cancelled');
    return `vantoro://signin?code=late&state=page${mockPages}`;
  };
  const comeBack = async (link: string, to = tenant) => {
    holdSignInReturn(link);
    return (await resume(to))?.();
  };
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.mocked(exchangeCodeAsync).mockClear();
  });
  afterEach(() => jest.restoreAllMocks());

  test('it still signs in when it comes back, once', async () => {
    const link = await leavePage();
    await expect(comeBack('vantoro://signin?code=foreign&state=page0')).resolves.toBeUndefined();
    await expect(comeBack(link)).resolves.toMatchObject({ accessToken: 'token' });
    await expect(comeBack(link)).resolves.toBeUndefined();
    expect(jest.mocked(exchangeCodeAsync).mock.calls).toEqual([
      [
        expect.objectContaining({
          code: 'late',
          extraParams: { code_verifier: `proof of page${mockPages}` },
        }),
        expect.anything(),
      ],
    ]);
  });

  test.each<[string, () => unknown]>([
    ['another page was opened', leavePage],
    [
      'a sign-in',
      async () => {
        mockOpenPage.mockResolvedValueOnce({ type: 'success', params: { code: 'in time' } });
        await authorize(tenant, {});
        jest.mocked(exchangeCodeAsync).mockClear();
      },
    ],
    ['a sign-out', () => new CredentialsManager(tenant, jest.fn()).clearCredentials()],
    [
      'ten minutes',
      () => {
        const later = clock.now() + 600_000;
        jest.spyOn(clock, 'now').mockReturnValue(later);
      },
    ],
  ])('it signs nobody in after %s', async (_what, happen) => {
    const link = await leavePage();
    await happen();
    await expect(comeBack(link)).resolves.toBeUndefined();
    expect(exchangeCodeAsync).not.toHaveBeenCalled();
  });
});
