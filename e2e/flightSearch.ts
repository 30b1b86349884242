import type { Page } from '@playwright/test';

export async function choosePlace(page: Page, field: 'Origin' | 'Destination', city: string) {
  await page.getByRole('button', { name: `${field}, ` }).click();
  await page.keyboard.type(city);
  await page
    .getByRole('button', { name: `${city} (` })
    .first()
    .click();
}

export const find = (page: Page) => page.getByRole('button', { name: 'Find' }).last().click();

export const flightCards = (page: Page) => page.getByRole('button', { name: /\/person$/ });
