import { expect, test } from './fixtures';
import { choosePlace, find, flightCards } from './flightSearch';

test('a stay of 30 nights may lie over the change of the clocks in autumn, one of 31 nights may not', async ({
  app,
  page,
}) => {
  await page.clock.install({ time: '2027-10-01T09:00:00Z' });
  await app.open();
  await app.tab('Hotels').click();
  await page.getByRole('button', { name: /^Check-in/ }).click();

  await page.getByRole('button', { name: 'Sunday, 10 October 2027' }).click();
  await page.getByRole('button', { name: 'Wednesday, 10 November 2027' }).click();
  await page.getByRole('button', { name: 'Confirm (31 nights)' }).click();
  await page.getByRole('button', { name: 'Got it' }).click();

  await page.getByRole('button', { name: 'Monday, 11 October 2027' }).click();
  await page.getByRole('button', { name: 'Confirm (30 nights)' }).click();
  await expect(page.getByRole('button', { name: 'Check-out, Wed, 10 Nov' })).toBeVisible();
});

test.describe('where the clocks go forward at midnight', () => {
  test.use({ timezoneId: 'Africa/Cairo' });

  test('a stay from the day without a midnight has all its nights', async ({ app, page }) => {
    await page.clock.install({ time: '2027-04-20T09:00:00Z' });
    await app.open();
    await app.tab('Hotels').click();
    await page.getByRole('button', { name: /^Check-in/ }).click();
    await page.getByRole('button', { name: 'Friday, 30 April 2027' }).click();
    await expect(page.getByRole('button', { name: 'Confirm (1 night)' })).toBeVisible();
  });
});

test('the dates of a flight can be chosen with the keyboard alone', async ({ app, page }) => {
  await page.clock.install({ time: '2027-10-01T09:00:00Z' });
  const press = async (...keys: string[]) => {
    for (const key of keys) {
      await page.keyboard.press(key);
    }
  };
  await app.open();
  await app.tab('Flights').click();
  await page.getByRole('button', { name: /^Departing/ }).press('Enter');

  await page.getByRole('tab', { name: 'Add return' }).focus();
  await press('Tab');
  await expect(page.getByRole('button', { name: 'Friday, 8 October 2027, Departing' })).toBeFocused();
  await press('PageDown', 'ArrowRight', 'Enter', 'ArrowDown', 'ArrowDown', 'Enter', 'Tab', 'Enter');
  await expect(page.getByRole('button', { name: 'Departing, Tue, 9 Nov' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Returning, Tue, 23 Nov' })).toBeVisible();
});

test('what lies over a screen keeps the keyboard to itself, closes on Escape and gives the focus back', async ({
  app,
  context,
  page,
}) => {
  await context.grantPermissions(['clipboard-write']);
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const lookAtTravellers = async () => {
    await button(/^Travellers/).press('Enter');
    await button('Confirm').focus();
    await page.keyboard.press('Tab');
    await expect(page.locator('#root :focus')).toHaveCount(0);
    await page.keyboard.press('Escape');
    await expect(button(/^Travellers/)).toBeFocused();
    await page.keyboard.press('Tab');
    await page.keyboard.press('Shift+Tab');
    await expect(button(/^Travellers/)).toBeFocused();
  };
  await app.open();
  await find(page);
  await lookAtTravellers();
  await choosePlace(page, 'Origin', 'Rome');
  await expect(button(/^Origin, Rome/)).toBeFocused();
  await choosePlace(page, 'Destination', 'London');
  await find(page);
  await expect(flightCards(page).first()).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Flights' })).toBeFocused();

  await button(/^Rome - London/).press('Enter');
  await expect(button('Close')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(button('Close')).toBeFocused();
  await lookAtTravellers();
  await page.keyboard.press('Escape');
  await expect(button(/^Rome - London/)).toBeFocused();

  await flightCards(page).first().press('Enter');
  await button('Share').dblclick();
  await expect(page.getByRole('dialog', { name: 'Copied!' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button('Share')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(flightCards(page).first()).toBeFocused();
});

test('a typed place can be cleared on the narrowest phone', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await app.open();
  await find(page);
  await page.getByRole('button', { name: 'Origin, ' }).click();
  await page.keyboard.type('Rome');
  await expect(page.getByRole('button', { name: 'Remove' })).toBeInViewport({ ratio: 1 });
});
