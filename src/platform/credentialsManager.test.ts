import { clock } from './clock';
import { CredentialsManager } from './credentialsManager';
import { encryptedStorage } from './encryptedStorage';
import type { Credentials } from './identityProvider';
import { otherWindows } from './otherWindows';

const tenant = { domain: 'login.example', clientId: 'app' };
const now = clock.now() / 1000;
const expired: Credentials = {
  accessToken: 'old',
  idToken: 'identity',
  refreshToken: 'refresh',
  expiresAt: now - 1,
};

let answerRenewal: (credentials: Credentials) => void;
const renew = jest.fn(() => new Promise<Credentials>((resolve) => (answerRenewal = resolve)));
const flush = () => new Promise((resolve) => setTimeout(resolve, 0));
const manager = new CredentialsManager(tenant, renew);
const otherWindow = new CredentialsManager(tenant, renew);

beforeEach(async () => {
  renew.mockClear();
  await manager.clearCredentials();
});

test('credentials that still hold come back as saved', async () => {
  const valid = { ...expired, expiresAt: now + 60 };
  await manager.saveCredentials(valid);
  await expect(manager.getCredentials()).resolves.toEqual(valid);
  expect(renew).not.toHaveBeenCalled();
});

test('callers share one renewal, and its outcome is saved with what it did not replace', async () => {
  await manager.saveCredentials(expired);
  const callers = [manager.getCredentials(), manager.getCredentials()];
  await flush();
  answerRenewal({ accessToken: 'new', expiresAt: now + 60 });
  const renewed = { ...expired, accessToken: 'new', expiresAt: now + 60 };
  await expect(Promise.all(callers)).resolves.toEqual([renewed, renewed]);
  await expect(manager.getCredentials()).resolves.toEqual(renewed);
  expect(renew).toHaveBeenCalledTimes(1);
});

test('a refused token is renewed whatever the clock says, once for all who were refused with it', async () => {
  await manager.saveCredentials({ ...expired, expiresAt: now + 3600 });
  const afterRefusal = () => manager.getCredentials(undefined, 0, {}, expired.accessToken);
  const callers = [afterRefusal(), afterRefusal()];
  await flush();
  answerRenewal({ accessToken: 'new', expiresAt: now + 60 });
  await Promise.all(callers);
  await expect(afterRefusal()).resolves.toMatchObject({ accessToken: 'new' });
  expect(renew).toHaveBeenCalledTimes(1);
});

test('what another window has renewed meanwhile isn’t renewed again', async () => {
  await manager.saveCredentials(expired);
  jest.spyOn(otherWindows, 'takeTurns').mockImplementationOnce(async (work) => {
    await otherWindow.saveCredentials({ accessToken: 'theirs' });
    return work();
  });
  await expect(manager.getCredentials()).resolves.toEqual({ accessToken: 'theirs' });
  expect(renew).not.toHaveBeenCalled();
});

test('callers wait for a slow renewal only so long, and the next one gets what it brought', async () => {
  await manager.saveCredentials(expired);
  jest.useFakeTimers();
  for (const _caller of ['the start', 'a request']) {
    const caller = expect(manager.getCredentials()).rejects.toThrow('No answer in time');
    await jest.advanceTimersByTimeAsync(10_000);
    await caller;
  }
  jest.useRealTimers();
  answerRenewal({ accessToken: 'late', expiresAt: now + 60 });
  await flush();
  await expect(manager.getCredentials()).resolves.toMatchObject({ accessToken: 'late' });
  expect(renew).toHaveBeenCalledTimes(1);
});

test.each([
  ['a sign-out', manager, undefined, 'No credentials'],
  ['a sign-out in another window', otherWindow, undefined, 'No credentials'],
  ['a sign-out and the sign-in of somebody else', manager, { accessToken: 'of the next' }, 'No credentials'],
  // "No credentials" would sign the next traveller out.
  [
    'a sign-out and another sign-in in another window',
    otherWindow,
    { accessToken: 'of the next' },
    'newer credentials',
  ],
])('a renewal that ends after %s brings nothing back', async (_what, clearing, next, failure) => {
  await manager.saveCredentials(expired);
  const caller = manager.getCredentials();
  await flush();
  await clearing.clearCredentials();
  if (next) {
    await clearing.saveCredentials(next);
  }
  answerRenewal({ accessToken: 'new' });
  await expect(caller).rejects.toThrow(failure);
  await expect(manager.getCredentials().catch(() => undefined)).resolves.toEqual(next);
});

test('a device that can’t keep renewed credentials keeps the refresh token for later', async () => {
  await manager.saveCredentials(expired);
  jest.spyOn(encryptedStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await expect(manager.getCredentials()).rejects.toThrow('full');
  expect(renew).not.toHaveBeenCalled();
  const caller = manager.getCredentials();
  await flush();
  answerRenewal({ accessToken: 'new', expiresAt: now + 60 });
  await expect(caller).resolves.toMatchObject({ accessToken: 'new' });
});

test('the credentials of one tenant are none for another', async () => {
  await manager.saveCredentials(expired);
  const other = new CredentialsManager({ ...tenant, domain: 'qa-login.example' }, renew);
  await expect(other.getCredentials()).rejects.toThrow('No credentials');
});
