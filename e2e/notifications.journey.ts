import { FirebaseRemoteConfigKeys } from '../src/core/config/firebaseRemoteConfigKeys';
import { type App, expect, test } from './fixtures';

/** The invitation comes when the one to sign in has been closed. */
async function openInvitation(app: App) {
  await app.configure({
    [FirebaseRemoteConfigKeys.ShouldShowSignInScreenAtStartup]: true,
    [FirebaseRemoteConfigKeys.PushNotificationsEnabled]: true,
  });
  await app.open();
  await app.page.getByRole('heading', { name: 'Sign in for a world of perks!' }).waitFor();
  await app.page.getByTestId('HeaderBackCross').click();
  const enable = app.page.getByRole('button', { name: 'Enable notifications' });
  await expect(enable).toBeVisible();
  return enable;
}

const setPermission = (app: App, permission: { status?: string; answer?: string }) =>
  app.tellSandbox('PUT', 'phone/permissions/notifications', permission);

test('the invitation to push messages closes once they are allowed', async ({ app }) => {
  const enable = await openInvitation(app);
  await enable.click();
  await expect(enable).toBeHidden();
  await expect(app.tab('Explore')).toBeVisible();
});

test('who has refused is led to the settings, and may change their mind there', async ({ app, context }) => {
  await setPermission(app, { answer: 'blocked' });
  const enable = await openInvitation(app);
  await enable.click();
  const settings = context.waitForEvent('page');
  // The first press may still be asking. A busy browser needs a moment until the page is there.
  await expect(async () => {
    await enable.click();
    await expect.poll(() => context.pages().length, { timeout: 3000 }).toBeGreaterThan(1);
  }).toPass();
  await setPermission(app, { status: 'granted' });
  await (await settings).close();
  // Headless pages never hide: say that this one did.
  await app.page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await expect(enable).toBeHidden();
});

test('an opened push message and an advertising link lead into the app', async ({ app, outside }) => {
  await app.open();
  await expect(app.tab('Explore')).toBeVisible();
  const content = { url: 'https://www.vantoro.example/?c=summer-sale' };
  await app.tellSandbox('POST', 'phone/deliveries', { kind: 'push', content });
  const data = { deep_link_value: 'search', campaign: 'winter' };
  await app.tellSandbox('POST', 'phone/deliveries', {
    kind: 'deepLink',
    content: { deepLinkStatus: 'FOUND', data },
  });

  expect(await outside.waitFor('push_notification_open')).toMatchObject({
    parameters: { campaign_id: 'summer-sale' },
  });
  expect(await outside.waitFor('mmp_app_open')).toMatchObject({ parameters: { mmp_campaign: 'winter' } });
});
