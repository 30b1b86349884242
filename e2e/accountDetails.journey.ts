import { saveCompanion } from './companions';
import { expect, test } from './fixtures';
import { choosePlace, find, flightCards } from './flightSearch';

test('a new phone number and a companion’s new name are found in the checkout after a restart', async ({
  app,
  page,
}) => {
  test.slow();
  await app.open();
  await app.signInAs('Giulia');
  await page.getByRole('button', { name: 'Personal details' }).click();
  await page.getByRole('textbox', { name: 'Phone number' }).fill('347 555 0199');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Your details have been saved')).toBeVisible();

  await saveCompanion(app);
  await page.getByText('Luca Marchetti').click();
  await page.getByRole('textbox', { name: 'First name(s)' }).fill('Lorenzo');
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Lorenzo Marchetti')).toBeVisible();

  await app.open();
  await find(page);
  await choosePlace(page, 'Origin', 'Rome');
  await choosePlace(page, 'Destination', 'London');
  await find(page);
  await flightCards(page).first().click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('textbox', { name: 'Phone number' })).toHaveValue('347 555 0199');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Delete, Giulia Marchetti' }).click();
  await expect(page.getByRole('button', { name: 'Lorenzo M.' })).toBeVisible();
});

test('a deleted account is gone for good', async ({ app, page }) => {
  await app.open();
  await app.signInAs('Giulia');
  await page.getByRole('button', { name: 'Personal details' }).click();
  await page.getByRole('button', { name: 'Delete account' }).click();
  await page.getByTestId('DeleteAccountPrimaryCTA').click();
  await expect(page.getByText('Your account has been deleted')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Sign in or register' })).toBeVisible();

  await app.open();
  await expect(app.tab('Sign in')).toBeVisible();
});

test('details that can’t be saved yet lead to the first field that needs attention', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 375, height: 600 });
  await app.open();
  await app.tab('Sign in').click();
  await page.getByRole('button', { name: 'Personal details' }).click();
  const signInPage = page.waitForEvent('popup');
  await page.getByTestId('personalDetailsSignInCTA').click();
  await (await signInPage).getByText('noa@new.example').click();
  await page.getByRole('button', { name: 'Delete account' }).scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Please select an option')).toBeInViewport();
});
