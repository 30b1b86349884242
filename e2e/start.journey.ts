import { FirebaseRemoteConfigKeys } from '../src/core/config/firebaseRemoteConfigKeys';
import { expect, test } from './fixtures';

test('a cold start leads from the splash screen to the tabs', async ({ app, page }) => {
  await app.open();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(app.tab('Explore')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('progressbar')).toBeHidden();

  await app.tab('My trips').click();
  await expect(page.getByRole('heading', { name: 'Sign in to see your trips' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Create an account' })).toBeVisible();
});

test.describe('in German', () => {
  test.use({ locale: 'de-DE' });

  test('the app speaks the language of the browser', async ({ app, page }) => {
    await app.open();
    await expect(app.tab('Entdecken')).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('lang', 'de');
  });

  test('without its texts the app starts in English', async ({ app, page }) => {
    await page.route('**/texts-*.js', (route) => route.abort());
    await app.open();
    await expect(app.tab('Explore')).toBeVisible();
  });
});

test('the lost connection is told, and the app goes on', async ({ app, page, context }) => {
  // It goes before the home has all of its code.
  const contentCode = '**/HomeContent-*.js';
  await page.route(contentCode, (route) => route.abort());
  const refused = page.waitForEvent('requestfailed', (request) => request.url().includes('HomeContent-'));
  await app.open();
  await expect(app.tab('Explore')).toBeVisible();
  await refused;
  await page.unroute(contentCode);
  await context.setOffline(true);
  const prompt = page.getByText('No internet connection');
  await expect(prompt).toBeVisible();

  await page.getByRole('button', { name: 'OK' }).click();
  await expect(prompt).toBeHidden();
  await context.setOffline(false);
  await expect(page.getByRole('button', { name: 'Create itinerary' })).toBeVisible();
  await app.tab('My trips').click();
  await expect(page.getByRole('heading', { name: 'Sign in to see your trips' })).toBeVisible();
});

const tooOld = (isForced: boolean) => ({
  [FirebaseRemoteConfigKeys.AppVersionGateConfig]: JSON.stringify({
    min_app_version: '99.0.0',
    force_update: isForced,
    update_message: { en: 'This version is getting old.' },
  }),
});

test('an update can be put off', async ({ app, page }) => {
  await app.configure(tooOld(false));
  await app.open();
  await expect(page.getByText('This version is getting old.')).toBeVisible();
  await page.getByRole('button', { name: 'Later' }).click();
  await expect(app.tab('Explore')).toBeVisible();
});

test('a required update can’t be passed', async ({ app, page }) => {
  await app.configure(tooOld(true));
  await app.open();
  await expect(page.getByText('Update required')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Update now' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Later' })).toBeHidden();
  await page.keyboard.press('Escape');
  // Longer than the app takes to go on.
  await page.waitForTimeout(1000);
  await expect(page.getByText('Update required')).toBeVisible();
  await expect(app.tab('Explore')).toBeHidden();
});
