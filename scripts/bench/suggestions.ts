import type { Page } from '@playwright/test';
import { median, milliseconds, print } from './figures';

const CITIES = ['Lisbon', 'Madrid', 'Vienna', 'Prague', 'Athens'];

/** From the answer to the frame that shows the city. */
async function timeSuggestions(page: Page, city: string): Promise<number> {
  const drawn = page.evaluate(
    (name) =>
      window.notes
        .whenDrawn(
          () =>
            document.querySelector('[data-testid="SearchLocationsCards"]')?.textContent?.includes(name) ??
            false,
        )
        .then((time) => time - window.notes.answeredAt('/hints/')),
    city,
  );
  await page.getByRole('textbox').last().fill(city);
  return drawn;
}

/** Expects the search form, on a slowed page. */
export async function measureSuggestions(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Destination, ' }).click();
  await page.getByRole('textbox').last().waitFor();
  const times: number[] = [];
  for (const city of CITIES) {
    times.push(await timeSuggestions(page, city));
  }
  await page
    .getByRole('button', { name: CITIES[CITIES.length - 1] })
    .first()
    .click();
  print('Places', [['from the answer to the suggestions', milliseconds(median(times)), 'goal: 100 or less']]);
}
