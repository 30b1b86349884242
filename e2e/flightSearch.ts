import type { Page } from '@playwright/test';

/** Into the list of places, whose field takes the focus once it is there. */
export async function typePlace(page: Page, text: string): Promise<void> {
  await page.locator('input:focus').waitFor();
  await page.keyboard.type(text);
}

export async function choosePlace(page: Page, field: 'Origin' | 'Destination', city: string) {
  await page.getByRole('button', { name: `${field}, ` }).click();
  await typePlace(page, city);
  await page
    .getByRole('button', { name: `${city} (` })
    .first()
    .click();
}

export const find = (page: Page) => page.getByRole('button', { name: 'Find' }).last().click();

export const flightCards = (page: Page) => page.getByRole('button', { name: /\/person$/ });
