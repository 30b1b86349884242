import { expect, type Page } from '@playwright/test';
import { chooseDays } from './calendar';
import { find, typePlace } from './flightSearch';

export async function chooseCity(page: Page, place: string): Promise<void> {
  await page
    .getByRole('button', { name: /^Destination, / })
    .last()
    .click();
  await typePlace(page, place);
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

/** By its place in the list, which begins further down once it is scrolled. */
export const hotelCard = (page: Page, index: number) => page.getByTestId(`HotelCard#${index}Clickable`);

/** "£181/night £545 total" is 545. */
export const totalIn = (text: string | null) =>
  Number(/£([\d,]+) total/.exec(text ?? '')?.[1].replace(',', ''));
