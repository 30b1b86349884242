import type { Page } from '@playwright/test';
import { type App, expect } from './fixtures';

export async function chooseBirthday(page: Page, day: string): Promise<void> {
  await page.getByRole('button', { name: 'Date of birth', exact: true }).first().click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Date of birth').fill(day);
  // Of the Escape that closes the browser's own calendar, the page hears only that it is held, and the end.
  await dialog.getByLabel('Date of birth').dispatchEvent('keydown', { key: 'Escape', repeat: true });
  await page.keyboard.up('Escape');
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await expect(dialog).toBeHidden();
}

/** From the profile, whose list of companions stays open. */
export async function saveCompanion({ page }: App): Promise<void> {
  await page.getByRole('button', { name: 'Travel buddies' }).click();
  await page.getByRole('button', { name: 'Add travel buddy' }).click();
  await page.getByRole('radio', { name: 'Mr' }).click();
  await page.getByRole('textbox', { name: 'First name(s)' }).fill('Luca');
  await page.getByRole('textbox', { name: 'Surname(s)' }).fill('Marchetti');
  await chooseBirthday(page, '1985-06-15');
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Luca Marchetti')).toBeVisible();
}
