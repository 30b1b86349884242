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
