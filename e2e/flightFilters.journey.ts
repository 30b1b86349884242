import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { choosePlace, find, flightCards } from './flightSearch';

/** Cards are named by what they tell, with the price at the end: "..., £79/person". */
async function readCards(page: Page) {
  const names = await flightCards(page).evaluateAll((cards) =>
    cards.map((card) => card.getAttribute('aria-label') ?? ''),
  );
  return names.map((name) => ({
    name,
    price: Number(/£([\d,]+)\/person$/.exec(name)?.[1].replace(',', '')),
  }));
}

const isAscending = (values: number[]) =>
  values.every((value, index) => index === 0 || values[index - 1] <= value);
const card = (page: Page, index: number) => page.getByTestId(`#${index}FlightResultsPressableTestID`);

test('flights are sorted and filtered, and there are as many as counted', async ({ app, page }) => {
  await app.open();
  await find(page);
  await choosePlace(page, 'Origin', 'Rome');
  await choosePlace(page, 'Destination', 'London');
  await find(page);
  const count = page.getByTestId('FlightResultsFiltersNumberOfResultsTextTestID');
  await expect(count).toHaveText(/^\d+ results$/);
  const all = (await count.textContent()) ?? '';

  await page.getByRole('button', { name: 'Sort' }).click();
  const sorted = page.waitForResponse(/\/v1\/availability\//);
  await page.getByRole('radio', { name: 'Cheapest' }).click();
  await sorted;
  await expect(count).toHaveText(all);
  await expect.poll(async () => isAscending((await readCards(page)).map(({ price }) => price))).toBe(true);

  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('tab', { name: 'Airlines' }).click();
  await page.getByRole('checkbox', { name: 'Solanda' }).click();
  await page.getByRole('tab', { name: 'Budget' }).click();
  const budget = page.getByRole('slider', { name: 'Max price' });
  await budget.hover();
  await page.mouse.down();
  await page.mouse.move(195, 250, { steps: 10 });
  await page.mouse.up();
  const mostExpensive = Number((await budget.getAttribute('aria-valuetext'))?.slice(1));
  await page.getByRole('button', { name: 'Close' }).click();

  await expect(count).toHaveText(new RegExp(`^\\d+ of ${all}$`));
  const matching = Number.parseInt((await count.textContent()) ?? '', 10);
  await flightCards(page).first().hover();
  await expect(async () => {
    for (const { name, price } of await readCards(page)) {
      expect(name).toContain('Solanda');
      expect(price).toBeLessThanOrEqual(mostExpensive);
    }
    await page.mouse.wheel(0, 600);
    const more = page.getByRole('button', { name: 'View more results' });
    if (await more.isVisible()) {
      await more.click();
    }
    await expect(card(page, matching - 1)).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [100] });
  await expect(card(page, matching)).toHaveCount(0);

  await page.mouse.wheel(0, -100_000);
  await page.getByRole('button', { name: 'Remove: Budget' }).click();
  await expect(page.getByRole('button', { name: 'Remove: Budget' })).toBeHidden();
  await page.getByRole('button', { name: 'Clear all' }).click();
  await expect(count).toHaveText(all);
  await expect(page.getByRole('button', { name: 'Clear all' })).toBeHidden();
});
