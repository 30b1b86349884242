import { type App, expect, test } from './fixtures';
import { tapUntil } from './tapUntil';

async function openTrips(app: App): Promise<void> {
  await app.open();
  await app.signInAs('Giulia');
  await app.tab('My trips').click();
}

/** Of her trips, the first begins today and the third next week. */
const trip = (index: number) => `BookingCardUpcoming#${index}`;

test('the trip of today opens without a network, with a boarding pass that nobody has looked at before', async ({
  app,
  page,
  context,
}) => {
  // As in Safari, whose streams can't be looped over.
  await page.addInitScript(() => Reflect.deleteProperty(ReadableStream.prototype, Symbol.asyncIterator));
  // The app gets the passes ahead, and what draws them.
  const areKept = Promise.all(
    ['/boarding-passes/8001001/', '/pdf.worker.'].map((path) =>
      page.waitForEvent('requestfinished', (request) => request.url().includes(path)),
    ),
  );
  await openTrips(app);
  await areKept;
  await context.setOffline(true);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByTestId(trip(0)).click();
  await page.getByRole('button', { name: 'Boarding pass(es)' }).first().click();
  await page.getByRole('button', { name: 'View PDF' }).click();
  await expect(page.getByRole('img', { name: 'Passenger Giulia Marchetti' })).toBeVisible();
});

test('a traveller checks in for the trip of next week, and asks about it in the chat', async ({
  app,
  page,
}) => {
  await openTrips(app);
  await page.getByTestId(trip(2)).click();
  const flight = page.getByRole('button', { name: /^Departing / });
  const [departure] = /\d\d:\d\d/.exec((await flight.textContent()) ?? '') ?? [];

  await page.getByRole('button', { name: 'Check in', exact: true }).first().click();
  await page.getByRole('button', { name: /^PNR, / }).click();
  await expect(page.getByText('Copied!')).toBeVisible();
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: /^Check in with / }).click();
  const airline = await opening;
  await expect(airline.getByRole('heading', { name: 'Check in' })).toBeVisible();
  await airline.close();
  await page.getByRole('link', { name: 'Close' }).click();

  await page.getByRole('button', { name: 'Chat' }).click();
  const chat = page.frameLocator('iframe');
  const question = 'When do I leave?';
  await tapUntil(chat.getByRole('button', { name: question }), chat.getByRole('log').getByText(question));
  await expect(chat.getByRole('log')).toContainText(`at ${departure} from`);
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(flight).toBeVisible();
});

test('a link that leads from an open trip to the deals leaves the app in use', async ({ app, page }) => {
  await openTrips(app);
  await page.getByTestId(trip(0)).click();
  await expect(page.getByRole('button', { name: /^Departing / })).toBeVisible();
  await page.evaluate(() => {
    window.location.hash = 'link=deals-hub/flash-sales';
  });
  await page.getByRole('button', { name: /^From: / }).click();
  await page.getByRole('link', { name: 'Close' }).click();
  await app.tab('My trips').click();
  await expect(page.getByTestId(trip(0))).toBeVisible();
});
