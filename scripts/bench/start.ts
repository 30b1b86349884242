import type { Browser, BrowserContextOptions, Page } from '@playwright/test';
import { App } from '../../e2e/fixtures';
import { ANIM_STEP_MS } from '../../src/app/splash/animStep';
import { median, megabytes, milliseconds, print } from './figures';
import { measureMemory, newTraveller, SLOWDOWN, slowDown } from './slowPage';

/** One start takes up to a fifth more or less than the next, on a quiet machine too. */
const RUNS = 31;
/** What loads behind the first screen counts as memory, too. It takes this time, but hardly differs. */
const SETTLING_MS = 2000;
const RUNS_WEIGHED = 5;

type Start = { time: number; code: number; compressedCode: number; memory?: number };

/** From the call of the address until the tabs can be seen. */
async function start(
  browser: Browser,
  address: string,
  isWeighed: boolean,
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
  const memory = isWeighed ? await weigh(page) : undefined;
  await context.close();
  return { time, code, compressedCode, memory };
}

async function weigh(page: Page): Promise<number> {
  await slowDown(page, 1);
  await page.waitForTimeout(SETTLING_MS);
  return measureMemory(page);
}

/** What a first visit leaves in the browser, the choice of consents among it. */
async function visit(browser: Browser, address: string) {
  const context = await newTraveller(browser);
  const page = await context.newPage();
  await new App(page, address).open();
  await page.evaluate(() => window.notes.tabsSeen);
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
    const isWeighed = run < RUNS_WEIGHED;
    const own = await start(browser, app, isWeighed, storageState);
    // The splash screen's pause is the same on every device, and what the app does in it keeps nobody waiting.
    starts.push({ ...own, time: own.time - ANIM_STEP_MS });
    emptyStarts.push(await start(browser, emptyApp, isWeighed));
  }
  const compare = (name: string, figure: keyof Start, write: (value: number) => string) => {
    const [own, empty] = [starts, emptyStarts].map((all) => all.flatMap((one) => one[figure] ?? []));
    const ratio = median(own.map((value, run) => value / empty[run]));
    return [name, write(median(own)), write(median(empty)), ratio.toFixed(2)];
  };
  print('Start of the app', [
    ['', 'app', 'empty app', 'ratio'],
    compare('until the tabs show, less the pause (goal: 1.5 or less)', 'time', milliseconds),
    compare('code until then', 'code', megabytes),
    compare('the same, compressed', 'compressedCode', megabytes),
    compare('memory', 'memory', megabytes),
  ]);
}
