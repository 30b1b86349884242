import type { App } from '../../e2e/fixtures';
import { median, milliseconds, print } from './figures';
import { SLOWDOWN, slowDown } from './slowPage';

const RUNS = 3;
/** Nobody taps before having looked at the first screen. Meanwhile the trips come from the device. */
const READING_MS = 5_000;
/** Has 200 past trips. */
const TRAVELLER = 'Carla';

/** From the last order's answer to the first frame with a trip. */
async function timeLoading(app: App): Promise<number> {
  await app.signInAs(TRAVELLER);
  const drawn = app.page.evaluate(() =>
    window.notes
      .whenDrawn(() => document.querySelector('[data-testid="BookingCardDestination"]') !== null)
      .then((time) => time - window.notes.answeredAt('/orders/')),
  );
  await app.tab('My trips').click();
  return drawn;
}

/** From the tap on the tab to the first frame with a trip. A new start has brought the trips from the device. */
async function timeTap(app: App): Promise<number> {
  await app.page.reload({ waitUntil: 'networkidle' });
  await app.page.waitForTimeout(READING_MS);
  const drawn = app.page.evaluate(() =>
    window.notes.nextPressUntil(
      () => document.querySelector('[data-testid="BookingCardDestination"]') !== null,
    ),
  );
  await app.tab('My trips').click();
  return drawn;
}

/** Expects the first screen, with nobody signed in. */
export async function measureTrips(app: App): Promise<void> {
  await slowDown(app.page, SLOWDOWN);
  const loading = await timeLoading(app);
  const taps: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    taps.push(await timeTap(app));
  }
  print('200 past trips', [
    ['from the last answer to the list', milliseconds(loading), 'goal: 400 or less'],
    ['from the tap, when they are on the device', milliseconds(median(taps)), '300 or less'],
  ]);
}
