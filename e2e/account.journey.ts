import { expect, test } from './fixtures';

const TRAVELLER = 'Giulia Marchetti';

test('a traveller signs in, is still signed in after a restart, and signs out', async ({ app, page }) => {
  await app.open();
  await app.signInAs(TRAVELLER);

  await page.reload();
  await app.tab('Account').click();
  await expect(page.getByRole('heading', { name: TRAVELLER })).toBeVisible();

  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByText('Sign out?').waitFor();
  await page.getByRole('button', { name: 'Sign out' }).last().click();
  await expect(page.getByRole('button', { name: 'Sign in or register' })).toBeVisible();

  await page.reload();
  await expect(app.tab('Sign in')).toBeVisible();
});

test('a sign-in that is given up changes nothing', async ({ app, page }) => {
  await app.open();
  await app.tab('My trips').click();
  const signInPage = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  await (await signInPage).close();
  await expect(page.getByRole('heading', { name: 'Sign in to see your trips' })).toBeVisible();
});

test('a sign-in page closes at its end also when the app was loaded anew meanwhile', async ({
  app,
  page,
}) => {
  await app.open();
  await app.tab('Sign in').click();
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Sign in or register' }).click();
  const signInPage = await opening;
  const giulia = signInPage.getByText('Giulia Marchetti');
  await giulia.waitFor();
  await page.reload();
  const closing = signInPage.waitForEvent('close');
  await giulia.click();
  await closing;
});

test('who creates an account is asked to confirm the e-mail address', async ({ app, page }) => {
  await app.open();
  await app.tab('Sign in').click();
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Create an account' }).click();
  const signUpPage = await opening;
  await signUpPage.getByLabel('E-mail address').fill('ana@new.example');
  await signUpPage.getByLabel('Password').fill('travel-far');
  await signUpPage.getByRole('button', { name: 'Create account' }).click();
  await expect(page.getByRole('heading', { name: 'Almost done' })).toBeVisible();
});
