import type { Page } from '@playwright/test';
import { expectNoBarriers } from './accessibility';
import { chooseDays } from './calendar';
import { expect, payByCard, test } from './fixtures';
import { findHotels, hotelCard, totalIn } from './hotelSearch';

const NEWCOMER = 'noa@new.example';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('a new traveller keeps a hotel, signs in, books it for other days, finds the trip and adds it to the calendar', async ({
  app,
  page,
}) => {
  test.slow();
  await app.open();
  await app.tab('Hotels').click();
  await findHotels(page, 'Rome, Italy');
  await button(page, 'Filter').click();
  await page.getByRole('checkbox', { name: /^Half board/ }).click();
  await page.getByRole('switch', { name: /free cancellation/ }).click();
  const show = button(page, /^Show \d+ results/);
  await show.click();
  await expect(show).toBeHidden();
  await expect(hotelCard(page, 0)).toContainText('Free accommodation cancellation');
  await expectNoBarriers(page);

  const heart = button(page, 'Favourites');
  await heart.first().click();
  const opening = page.waitForEvent('popup');
  await button(page, 'Sign in').click();
  await (await opening).getByText(NEWCOMER).click();
  await expect(page.getByText('Saved to Rome')).toBeVisible();
  await button(page, 'Go back').click();
  await page.getByRole('link', { name: 'Go back' }).click();

  const city = button(page, 'Rome 1 property');
  await app.tab('Favourites').click();
  await city.click();
  await button(page, /^\w{3}, \d+ \w{3} - /).click();
  await chooseDays(page, 40, 44);
  const card = button(page, / in Rome, Italy/);
  await expect(card).toContainText('4 nights');
  await expect(card).toContainText(/£\d+\/night/);
  await expectNoBarriers(page);

  await heart.click();
  await page.getByText('Undo').click();
  await city.click();
  await card.click();

  await button(page, 'Choose room').click();
  const room = page.getByTestId('RoomCard').first();
  await room.getByRole('radio', { name: /^Half board/ }).click();
  // Some rooms have nothing else, and so no choice.
  const freeCancellation = room.getByRole('radio', { name: /^Free cancellation/ });
  if (await freeCancellation.isVisible()) {
    await freeCancellation.click();
  }
  await expect(room.getByText('Free cancellation')).toBeVisible();
  await expectNoBarriers(page);
  const total = totalIn(await room.textContent());
  await room.getByRole('button', { name: 'Book this room' }).click();

  const payment = page.frameLocator('iframe');
  await expect(payment.getByText('Half board')).toBeVisible();
  await expect(payment.getByRole('button', { name: /^Pay/ })).toHaveText(
    `Pay £${total.toLocaleString('en-GB')}`,
  );
  await payment.getByLabel('First name').fill('Noa');
  await payment.getByLabel('Last name').fill('Levi');
  await payByCard(payment);
  await expect(payment.getByText('Thank you, Noa!')).toBeVisible();
  await button(page, 'Done').click();

  await app.tab('My trips').click();
  await button(page, /^Rome .* CONFIRMED 2 travellers$/).click();
  await expectNoBarriers(page);
  const downloading = page.waitForEvent('download');
  await button(page, 'Add to calendar').click();
  expect((await downloading).suggestedFilename()).toMatch(/^Booking-\d+\.ics$/);
  await expect(page.getByText('Trip added to calendar!')).toBeVisible();
});
