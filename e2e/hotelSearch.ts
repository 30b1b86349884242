import { expect, type Page } from '@playwright/test';
import { find } from './flightSearch';

const MILLISECONDS_PER_DAY = 86_400_000;

/** A day as the calendar names it: "Wednesday, 10 February 2027". */
export function dayIn(days: number): RegExp {
  const date = new Date(Date.now() + days * MILLISECONDS_PER_DAY);
  const [weekday, ...rest] = (['weekday', 'day', 'month', 'year'] as const).map((part) =>
    date.toLocaleDateString('en-GB', {
      timeZone: 'Europe/London',
      [part]: part === 'day' || part === 'year' ? 'numeric' : 'long',
    }),
  );
  return new RegExp(`^${weekday}, ${rest.join(' ')}`);
}

/** Fills in the open calendar. */
export async function chooseDays(page: Page, from: number, to: number): Promise<void> {
  await page.getByRole('button', { name: dayIn(from) }).click();
  await page.getByRole('button', { name: dayIn(to) }).click();
  await page.getByRole('button', { name: /^Confirm/ }).click();
}

export async function chooseCity(page: Page, place: string): Promise<void> {
  await page
    .getByRole('button', { name: /^Destination, / })
    .last()
    .click();
  await page.keyboard.type(place);
  await page.getByRole('button', { name: place, exact: true }).click();
}

/** Searches from the open form of the home, for a month from now. */
export async function findHotels(page: Page, place: string): Promise<void> {
  await chooseCity(page, place);
  await page.getByRole('button', { name: /^Check-in/ }).click();
  await chooseDays(page, 30, 33);
  await find(page);
  await expect(hotelCard(page, 0)).toBeVisible();
}

/** By its place in the list: the page holds the cards in another order. */
export const hotelCard = (page: Page, index: number) => page.getByTestId(`HotelCard#${index}Clickable`);

/** "£181/night £545 total" is 545. */
export const totalIn = (text: string | null) =>
  Number(/£([\d,]+) total/.exec(text ?? '')?.[1].replace(',', ''));
