import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const STAFF = 'Robin Keller';

/** In the search of a hotel. */
async function typePlace(page: Page, text: string): Promise<void> {
  await page.getByRole('tab', { name: 'Hotels' }).click();
  await page.getByRole('button', { name: 'Destination, City' }).click();
  await page.keyboard.type(text);
}

test('a developer finds a failed call in the log by its path, and copies it', async ({
  app,
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.open();
  await app.signInAs(STAFF);
  await page.getByRole('button', { name: 'Beta features' }).click();
  await page.getByRole('switch', { name: 'Show logging tool' }).click();
  await page.goBack();

  await app.tellSandbox('POST', 'failures', { path: '/hintaro/api/hints/destinations/*', status: 500 });
  await app.tab('Explore').click();
  await typePlace(page, 'Lisbon');
  await page.getByRole('button', { name: /^Logging Tool.*Error$/ }).click();

  await page.getByPlaceholder('Type to search...').fill('hints/destinations');
  const entries = page.getByRole('button', { name: 'Copy' });
  // The database is slow in a private window, which this is.
  await expect(entries.filter({ hasNotText: 'hints/destinations' })).toHaveCount(0, { timeout: 30_000 });
  await entries.first().click();
  await expect(page.getByText('Copied!')).toBeVisible();
  const copied: unknown = JSON.parse(await page.evaluate(() => navigator.clipboard.readText()));
  expect(copied).toMatchObject({ url: expect.stringContaining('hints/destinations'), transferType: 'error' });

  await page.getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByTestId('LoggingDataEmptyData')).toBeVisible();
});

test('nobody else pays for the log: neither its code, nor its store, nor its database is touched', async ({
  app,
  page,
}) => {
  const scripts: string[] = [];
  page.on('request', (request) => scripts.push(request.url()));
  await page.addInitScript(() => {
    const read = Storage.prototype.getItem;
    const keys: string[] = [];
    Object.assign(window, { readKeys: keys });
    Storage.prototype.getItem = function getItem(key) {
      keys.push(key);
      return read.call(this, key);
    };
  });
  await app.open();
  await app.tab('Sign in').click();
  await expect(page.getByRole('button', { name: 'Sign in or register' })).toBeVisible();

  expect(
    scripts.filter((address) => /Logging|sqlite|observedStores|Dev\w*Screen|FlipGame/i.test(address)),
  ).toEqual([]);
  const keys: string[] = await page.evaluate(() => Reflect.get(window, 'readKeys'));
  expect(keys).toContain('beta-features-store');
  expect(keys).not.toContain('logging-data-store');
  expect(keys).not.toContain('start_date');
});

test('who knows the word plays a game, and wins it', async ({ app, page }) => {
  // Every wrong pair costs a second.
  test.slow();
  await app.open();
  await typePlace(page, ' Trumkelo ');
  const card = (place: number) => page.getByRole('button', { name: new RegExp(`^${place}(, |$)`) });
  await expect(card(12)).toBeVisible();

  // Remembers what it has seen, as a player does.
  const seen = new Map<string, number>();
  const turn = async (place: number) => {
    await card(place).click();
    await expect(card(place)).toHaveAccessibleName(/, /);
    return (await card(place).getAttribute('aria-label'))?.split(', ')[1] ?? '';
  };
  const covered = async () => {
    const places = Array.from({ length: 12 }, (_, index) => index + 1);
    const labels = await Promise.all(places.map((place) => card(place).getAttribute('aria-label')));
    return places.filter((place) => labels[place - 1] === String(place));
  };
  const title = page.getByText('Congratulations!');
  let moves = 0;
  for (let left = await covered(); left.length > 0; left = await covered()) {
    const first = left.find((place) => ![...seen.values()].includes(place)) ?? left[0];
    const motif = await turn(first);
    const partner = seen.get(motif);
    const second =
      partner ?? left.find((place) => place !== first && ![...seen.values()].includes(place)) ?? left[1];
    const other = await turn(second);
    moves += 1;
    if (other !== motif) {
      seen.set(motif, first).set(other, seen.get(other) ?? second);
      await expect(card(second)).toHaveAccessibleName(String(second));
    }
  }

  await expect(title).toBeVisible();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await expect(page.getByText(`You won with ${moves} moves!`)).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Play again' }).click();
  await expect(page.getByText('Score: 0')).toBeVisible();
  await expect(page.getByText(`Best: ${moves}`)).toBeVisible();
});
