import type { Page } from '@playwright/test';
import { print, task } from './figures';
import { scrollToEnd } from './scrollToEnd';

const PULLS = 4;
const FRAME_MS = 16;
/** Beyond the point from which letting go refreshes the home. */
const PULLED = 500;

/** Pulls the home down as a finger does, and waits until it has been refreshed. */
async function pull(page: Page): Promise<void> {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: heights.map((y) => ({ x: 200, y })) });
  await touch('touchStart', 100);
  for (let way = 20; way <= PULLED; way += 20) {
    await touch('touchMove', 100 + way);
    await page.waitForTimeout(FRAME_MS);
  }
  const refreshed = page.waitForResponse(/searchHotelFlight/);
  await touch('touchEnd');
  await refreshed;
  await page.waitForTimeout(1000);
  await browser.detach();
}

/** Expects the home with everything on it, at full speed. */
export async function measureHome(page: Page): Promise<void> {
  await page.getByTestId('DailyDealsSkeleton').waitFor({ state: 'hidden' });
  await page.waitForLoadState('networkidle');
  const watching = await page.evaluateHandle(() => window.notes.watchTasks());
  for (let run = 0; run < PULLS; run += 1) {
    await pull(page);
  }
  const pulling = await watching.evaluate((end) => end());
  const scrolling = await scrollToEnd(page, 'HomeScreenScrollView', 20);

  print('The filled home at full speed', [
    ['longest task while it is pulled and refreshed', task(pulling), 'goal: 50 or less'],
    ['while it scrolls', task(scrolling.longestTask), '50 or less'],
  ]);
}
