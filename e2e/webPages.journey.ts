import type { FrameLocator } from '@playwright/test';
import { expect, payByCard, test, webPagesOnly } from './fixtures';
import { find } from './flightSearch';
import { tapUntil } from './tapUntil';

const INSPIRATION = '/?link=cvtwidget://inspiration?destination=1001&originLocationCode=LGW&adults=2&dates=2';

const openHotel = (web: FrameLocator) =>
  tapUntil(web.locator('.hotel').first(), web.getByText('Choose your room'));

test.beforeEach(({ app }) => app.configure(webPagesOnly));

test('a hotel is found, paid on the web pages and told to analytics', async ({ app, page, outside }) => {
  await app.open();
  await app.signInAs('Giulia');
  await app.tab('Explore').click();
  await app.tab('Hotels').click();
  await page.getByRole('button', { name: 'Destination, City' }).click();
  await page.getByPlaceholder('Search for a destination').fill('rom');
  await page.getByRole('button', { name: 'Rome, Italy', exact: true }).click();
  await find(page);

  const web = page.frameLocator('iframe');
  await openHotel(web);
  await tapUntil(web.getByRole('link', { name: /^Select: Room only/ }), web.getByLabel('First name'));
  await expect(web.getByLabel('First name')).toHaveValue('Giulia');
  await payByCard(web);
  await expect(web.getByText('Thank you, Giulia!')).toBeVisible();

  await outside.waitFor('hotel_thankyou_page_shown');
  const { parameters } = await outside.waitFor('thankyou_page_shown');
  expect(parameters).toMatchObject({ product_category: 'hotel', user_currency: 'GBP' });
  await page.getByText('Done').click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(app.tab('Hotels')).toBeVisible();
});

test('back closes what the page has opened, then the page, then the screen', async ({ app, page }) => {
  await app.open(INSPIRATION);
  const web = page.frameLocator('iframe');
  await tapUntil(web.getByLabel(/^Change search/).first(), web.getByRole('dialog'));
  await page.goBack();
  await expect(web.getByRole('dialog')).toBeHidden();
  await openHotel(web);
  await page.goBack();
  await expect(web.locator('.hotel').first()).toBeVisible();
  // While the page loads, back waits.
  await expect(async () => {
    await page.goBack();
    await expect(page.locator('iframe')).toHaveCount(0, { timeout: 1000 });
  }).toPass();
  await expect(app.tab('Explore')).toBeVisible();
});

test('back finds the place in the list again, and a lost connection leaves the page as it is', async ({
  app,
  page,
  context,
}) => {
  await app.open(INSPIRATION);
  const web = page.frameLocator('iframe');
  const rooms = web.getByText('Choose your room');
  const hotel = web.locator('.hotel').nth(6);
  await tapUntil(hotel, rooms);
  await expect(async () => {
    await page.goBack();
    await expect(hotel).toBeInViewport({ timeout: 1000 });
  }).toPass();

  await tapUntil(hotel, rooms);
  await context.setOffline(true);
  await page.getByRole('button', { name: 'OK' }).click();
  const gotIt = page.getByRole('button', { name: 'Got it' });
  await tapUntil(web.getByRole('link', { name: /^Select/ }).first(), gotIt);
  await gotIt.click();
  await expect(rooms).toBeVisible();
});

test('links open their screens, at the start and while the app runs', async ({ app, page }) => {
  await app.open('/?link=https://secure.vantoro.example/account/orders/none');
  const trips = page.getByText('Sign in to see your trips');
  await expect(trips).toBeVisible();
  await app.tab('Explore').click();
  await expect(trips).toBeHidden();
  await page.evaluate(() => {
    window.location.hash = 'link=cvtwidget://booking?type=flight';
  });
  await expect(trips).toBeVisible();
});
