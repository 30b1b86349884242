import { expectNoBarriers } from './accessibility';
import { expect, test } from './fixtures';
import { choosePlace, find, flightCards } from './flightSearch';
import { chooseCity, hotelCard } from './hotelSearch';

test('a search of yesterday runs again by one tap', async ({ app, page }) => {
  await app.open();
  await find(page);
  await choosePlace(page, 'Origin', 'Rome');
  await choosePlace(page, 'Destination', 'London');
  await find(page);
  await expect(flightCards(page).first()).toBeVisible();

  await app.open();
  await page.getByRole('button', { name: /^Rome - London, / }).click();
  await expect(flightCards(page).first()).toHaveAccessibleName(/ - \d\d:\d\d (LHR|LGW|STN|LTN|LCY), /);
});

test('a plan for Rome leads to its hotels, and stays on the phone', async ({ app, page }) => {
  await app.open();
  await page.getByRole('button', { name: 'Create itinerary' }).click();
  await page.getByTestId('StartTourPlannerCTA').click();
  await chooseCity(page, 'Rome, Italy');
  await page.getByRole('checkbox', { name: 'Food & Drink' }).click();
  await expectNoBarriers(page);
  await page.getByRole('button', { name: 'Create itinerary' }).last().click();

  await page.getByRole('tab', { name: 'Day 2' }).click();
  await expectNoBarriers(page);
  await page.getByRole('button', { name: /Rome/ }).last().click();
  await expect(hotelCard(page, 0)).toBeVisible();

  await app.open();
  await page.getByRole('button', { name: 'Create itinerary' }).click();
  await expect(page.getByRole('button', { name: /^Rome, Two days / })).toBeVisible();
});

test('deals that come in under the finger don’t keep the home pulled', async ({ app, page, context }) => {
  const search = { path: '/oss/mobile-app/searchHotelFlight', delay: 5000, times: 1 };
  await app.tellSandbox('POST', 'failures', search);
  await app.open();
  const skeleton = page.getByTestId('DailyDealsSkeleton');
  await skeleton.waitFor();
  const form = page.getByRole('button', { name: 'Find' });
  const place = await form.boundingBox();

  const browser = await context.newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: heights.map((y) => ({ x: 200, y })) });
  await touch('touchStart', 150);
  await touch('touchMove', 200);
  await touch('touchMove', 300);
  await expect.poll(() => form.boundingBox()).not.toEqual(place);
  await skeleton.waitFor({ state: 'hidden' });
  await touch('touchEnd');
  await expect.poll(() => form.boundingBox()).toEqual(place);
});
