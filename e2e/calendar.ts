import type { Page } from '@playwright/test';

const MILLISECONDS_PER_DAY = 86_400_000;

/** A day as the calendar names it: "Wednesday, 10 February 2027". */
function dayIn(days: number): RegExp {
  // Not from the moment: where the clocks change, the same time of tomorrow isn't a whole day away.
  const today = Date.parse(new Date().toLocaleDateString('sv', { timeZone: 'Europe/London' }));
  const date = new Date(today + days * MILLISECONDS_PER_DAY);
  const [weekday, ...rest] = (['weekday', 'day', 'month', 'year'] as const).map((part) =>
    date.toLocaleDateString('en-GB', {
      timeZone: 'UTC',
      [part]: part === 'day' || part === 'year' ? 'numeric' : 'long',
    }),
  );
  return new RegExp(`^${weekday}, ${rest.join(' ')}`);
}

export const chooseDay = (page: Page, days: number): Promise<void> =>
  page.getByRole('button', { name: dayIn(days) }).click();

/** Fills in the open calendar. */
export async function chooseDays(page: Page, from: number, to: number): Promise<void> {
  await chooseDay(page, from);
  await chooseDay(page, to);
  await page.getByRole('button', { name: /^Confirm/ }).click();
}
