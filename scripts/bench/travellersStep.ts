import type { Page } from '@playwright/test';
import { choosePlace, find, flightCards } from '../../e2e/flightSearch';
import { median, milliseconds, print } from './figures';
import { SLOWDOWN, slowDown } from './slowPage';

const TRAVELLERS = 4;
const LETTERS = 'Alexandra';
/** Nobody types faster on a phone. */
const KEY_PAUSE_MS = 150;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Beyond Europe, where the airlines ask for documents. */
async function openTravellersStep(page: Page): Promise<void> {
  await choosePlace(page, 'Origin', 'Rome');
  await choosePlace(page, 'Destination', 'New York');
  await button(page, /^Travellers/).click();
  for (let travellers = 1; travellers < TRAVELLERS; travellers += 1) {
    await button(page, 'Adults +1').click();
  }
  await button(page, 'Confirm').click();
  await find(page);
  await flightCards(page).first().click();
  await button(page, 'Continue').click();
  for (const [field, text] of [
    ['First name(s)', 'Ada'],
    ['Surname(s)', 'Lind'],
    ['Email', 'ada@travellers.example'],
    ['Phone number', '+44 7911 123456'],
  ]) {
    await page.getByRole('textbox', { name: field }).fill(text);
  }
  await button(page, 'Continue').click();
  await page
    .getByRole('textbox', { name: 'Document number' })
    .nth(TRAVELLERS - 1)
    .waitFor();
}

/** Expects the search form for flights. */
export async function measureTravellersStep(page: Page): Promise<void> {
  await openTravellersStep(page);
  await slowDown(page, SLOWDOWN);
  const times: number[] = [];
  for (const field of ['First name(s)', 'Document number']) {
    await page.getByRole('textbox', { name: field }).last().click();
    for (const letter of LETTERS) {
      const drawn = page.evaluate(() => window.notes.nextLetter());
      await page.waitForTimeout(KEY_PAUSE_MS);
      await page.keyboard.press(letter);
      times.push(await drawn);
    }
  }
  print(`Checkout: ${TRAVELLERS} travellers with documents`, [
    ['from a key to its letter', milliseconds(median(times)), 'goal: 50 or less'],
    ['the slowest', milliseconds(Math.max(...times)), ''],
  ]);
}
