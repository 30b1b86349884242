import { expect, test } from './fixtures';

test('a hotel search leads from a typed place to its results and is there again after a restart', async ({
  app,
  page,
}) => {
  await app.open();
  await page.getByRole('tab', { name: 'Hotels' }).click();
  await page.getByRole('button', { name: 'Find' }).last().click();
  await expect(page.getByText('Choose a destination')).toBeVisible();

  await page.getByRole('button', { name: 'Destination, City' }).click();
  await expect(page.getByPlaceholder('Search for a destination')).toBeFocused();
  await page.keyboard.type('rom');
  await page.getByRole('button', { name: 'Rome, Italy' }).click();
  await page.getByRole('button', { name: 'Find' }).last().click();
  await expect(page.frameLocator('iframe').getByText('Hotels in Rome')).toBeVisible();

  await page.reload();
  await page.getByRole('tab', { name: 'Hotels' }).click();
  await page.getByRole('button', { name: 'Destination, Rome' }).click();
  await expect(page.getByText('Recent searches')).toBeVisible();
});
