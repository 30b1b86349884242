import {
  type Browser,
  type BrowserContext,
  type BrowserContextOptions,
  chromium,
  type Page,
} from '@playwright/test';
import config from '../../playwright.config';
import { watchPage } from './watchPage';

/** Makes this machine about as fast as a phone of the lower price range. */
export const SLOWDOWN = 4;

const { viewport, locale, timezoneId, hasTouch, launchOptions } = config.use ?? {};

export const launch = (): Promise<Browser> => chromium.launch(launchOptions);

export async function newTraveller(
  browser: Browser,
  storageState?: BrowserContextOptions['storageState'],
): Promise<BrowserContext> {
  const context = await browser.newContext({ viewport, locale, timezoneId, hasTouch, storageState });
  // The compiler wraps functions in a call that only this process knows.
  await context.addInitScript('globalThis.__name = (value) => value;');
  await context.addInitScript(watchPage);
  return context;
}

export async function slowDown(page: Page, times: number): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: times });
}

/** What the page's script holds, in bytes, without what can be thrown away. */
export async function measureMemory(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}
