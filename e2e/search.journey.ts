import { expect, test, webPagesOnly } from './fixtures';
import { find } from './flightSearch';

test('a hotel search leads from a typed place to its results and is there again after a restart', async ({
  app,
  page,
}) => {
  await app.configure(webPagesOnly);
  await app.open();
  await app.tab('Hotels').click();
  await find(page);
  await expect(page.getByText('Choose a destination')).toBeVisible();

  await page.getByRole('button', { name: 'Destination, City' }).click();
  await expect(page.getByPlaceholder('Search for a destination')).toBeFocused();
  await page.keyboard.type('rom');
  await page.getByRole('button', { name: 'Rome, Italy', exact: true }).click();
  await find(page);
  await expect(page.frameLocator('iframe').getByText('Hotels in Rome')).toBeVisible();

  await page.reload();
  await app.tab('Hotels').click();
  await page.getByRole('button', { name: 'Destination, Rome' }).click();
  await expect(page.getByRole('heading', { name: 'Recent searches' })).toBeVisible();
});
