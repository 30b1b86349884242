import type { Browser, BrowserContextOptions } from '@playwright/test';
import { App } from '../../e2e/fixtures';
import { median, megabytes, milliseconds, print } from './figures';
import { measureMemory, newTraveller, SLOWDOWN, slowDown } from './slowPage';

const RUNS = 9;
/** What loads behind the first screen counts as memory, too. */
const SETTLING_MS = 2000;

type Start = { time: number; code: number; compressedCode: number; memory: number };

/** From the call of the address until the tabs can be seen. */
async function start(
  browser: Browser,
  address: string,
  storageState?: BrowserContextOptions['storageState'],
): Promise<Start> {
  const context = await newTraveller(browser, storageState);
  const page = await context.newPage();
  await slowDown(page, SLOWDOWN);
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.evaluate(() => window.notes.tabsSeen);
  const [code, compressedCode] = await page.evaluate((until) => {
    const scripts = performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ initiatorType, responseEnd }) => initiatorType === 'script' && responseEnd < until);
    return [
      scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
      scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
    ];
  }, time);
  await slowDown(page, 1);
  await page.waitForTimeout(SETTLING_MS);
  const memory = await measureMemory(page);
  await context.close();
  return { time, code, compressedCode, memory };
}

/** What a first visit leaves in the browser, the choice of consents among it. */
async function visit(browser: Browser, address: string) {
  const context = await newTraveller(browser);
  const page = await context.newPage();
  await new App(page, address).open();
  await page.evaluate(() => window.notes.tabsSeen);
  if (!(await page.evaluate(() => window.notes.isPauseSkipped))) {
    throw new Error('The splash screen stays for another time now: SPLASH_PAUSE_MS must say how long.');
  }
  await page.waitForTimeout(SETTLING_MS);
  const storageState = await context.storageState();
  await context.close();
  return storageState;
}

/** The app and the empty one take turns, so that whatever else this machine does slows both. */
export async function measureStart(browser: Browser, app: string, emptyApp: string): Promise<void> {
  const storageState = await visit(browser, app);
  const starts: Start[] = [];
  const emptyStarts: Start[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    starts.push(await start(browser, app, storageState));
    emptyStarts.push(await start(browser, emptyApp));
  }
  const compare = (name: string, figure: keyof Start, write: (value: number) => string) => {
    const [own, empty] = [starts, emptyStarts].map((all) => all.map((one) => one[figure]));
    const ratio = median(own.map((value, run) => value / empty[run]));
    return [name, write(median(own)), write(median(empty)), ratio.toFixed(2)];
  };
  print('Start of the app', [
    ['', 'app', 'empty app', 'ratio'],
    compare('until the tabs show (goal: 1.5 or less)', 'time', milliseconds),
    compare('code until then', 'code', megabytes),
    compare('the same, compressed', 'compressedCode', megabytes),
    compare('memory', 'memory', megabytes),
  ]);
}
