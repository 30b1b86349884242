// How fast the flight results are, on a browser at a quarter of its speed. It prints figures and judges nothing.
import { type CDPSession, chromium, type Page } from '@playwright/test';
import { App } from '../../e2e/fixtures';
import { choosePlace, find, flightCards } from '../../e2e/flightSearch';
import { startSandbox } from '../../sandbox/server';
import { FirebaseRemoteConfigKeys } from '../../src/core/config/firebaseRemoteConfigKeys';

const SLOWDOWN = 4;
const RUNS = 5;
const OFFERS = 300;
const PAGE_SIZE = 15;

declare global {
  interface Window {
    /** When the last page of offers had arrived, and when the frame with its cards was drawn. */
    answeredAt?: number;
    drawnAt?: number;
    clicks: number[];
    longTasks: number[];
  }
}

const median = (values: number[]) => values.sort((one, other) => one - other)[Math.floor(values.length / 2)];

function report(figure: string, value: number | undefined, goal: string): void {
  console.log(`${figure.padEnd(52)} ${Math.round(value ?? Number.NaN)} (${goal})`);
}

/** Runs in the page before the app does. */
function watch(): void {
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function sendWatched(...body) {
    this.addEventListener('readystatechange', () => {
      if (this.readyState === XMLHttpRequest.DONE && this.responseURL.includes('/v1/availability/')) {
        window.answeredAt = performance.now();
      }
    });
    send.apply(this, body);
  };
  window.clicks = [];
  window.longTasks = [];
  const collect = (type: string, keep: (entry: PerformanceEntry) => void) =>
    new PerformanceObserver((list) => list.getEntries().forEach(keep)).observe({
      type,
      durationThreshold: 16,
    });
  collect('event', ({ name, duration }) => name === 'click' && window.clicks.push(duration));
  collect('longtask', ({ duration }) => window.longTasks.push(duration));
}

/** From the answer to the first frame with other cards than before. */
async function timeNewCards(page: Page, change: () => Promise<void>): Promise<number> {
  await page.evaluate(() => {
    const readCards = () =>
      [...document.querySelectorAll('[data-testid$="FlightResultsPressableTestID"]')]
        .map((card) => card.ariaLabel)
        .join();
    const before = readCards();
    window.answeredAt = undefined;
    window.drawnAt = undefined;
    const look = () => {
      const cards = readCards();
      if (window.answeredAt && cards && cards !== before) {
        // The frame that is being made now is on the screen when the next task begins.
        setTimeout(() => {
          window.drawnAt = performance.now();
        });
      } else {
        requestAnimationFrame(look);
      }
    };
    requestAnimationFrame(look);
  });
  await change();
  await page.waitForFunction(() => window.drawnAt);
  return page.evaluate(() => (window.drawnAt ?? 0) - (window.answeredAt ?? 0));
}

const setSpeed = (session: CDPSession, rate: number) =>
  session.send('Emulation.setCPUThrottlingRate', { rate });

async function measureSearches(page: Page): Promise<void> {
  const searches: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    searches.push(await timeNewCards(page, () => find(page)));
    if (run < RUNS - 1) {
      await page.getByRole('button', { name: 'Go back' }).last().click();
      await page.getByTestId('#0FlightResultsPressableTestID').waitFor({ state: 'detached' });
    }
  }
  report('First search: from the answer to the cards, ms', searches[0], '400 or less');
  report('Next searches, ms', median(searches.slice(1)), '400 or less');
}

async function measureSorting(page: Page): Promise<void> {
  const times: number[] = [];
  for (const order of ['Fastest', 'Cheapest', 'Fastest', 'Cheapest']) {
    const sort = async () => {
      await page.getByTestId('SortPill').click();
      await page.getByText(order, { exact: true }).last().click();
    };
    times.push(await timeNewCards(page, sort));
  }
  report('Another order: from the answer to the cards, ms', median(times), '400 or less');
}

async function measureTaps(page: Page): Promise<void> {
  const taps: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    await page.evaluate(() => window.clicks.splice(0));
    await flightCards(page)
      .nth(run % 2)
      .click();
    await page.getByRole('button', { name: 'Continue' }).waitFor();
    await page.waitForFunction(() => window.clicks.length > 0);
    taps.push(await page.evaluate(() => window.clicks[0]));
    await page.getByTestId('ModalHeaderClosePressableTestID').last().click();
    await page.getByRole('button', { name: 'Continue' }).waitFor({ state: 'detached' });
  }
  report('A tap on a card until the next frame, ms', median(taps), '100 or less');
}

/** Moves the list by so much in every frame until it ends, and tells what the page was like meanwhile. */
function scroll(step: number) {
  const list = document.querySelector('[data-testid="FlightResultsScreenFlatListTestID"]');
  const scroller = [list, ...(list?.querySelectorAll('*') ?? [])].find(
    (element) =>
      element &&
      element.scrollHeight > 2 * element.clientHeight &&
      getComputedStyle(element).overflowY === 'auto',
  );
  return new Promise<{ elements: number; longTasks: number[] }>((resolve) => {
    window.longTasks = [];
    let elements = 0;
    const move = () => {
      const before = scroller?.scrollTop;
      scroller?.scrollBy(0, step);
      elements = Math.max(elements, document.querySelectorAll('*').length);
      if (before === scroller?.scrollTop) {
        setTimeout(() => resolve({ elements, longTasks: window.longTasks }), 500);
      } else {
        requestAnimationFrame(move);
      }
    };
    move();
  });
}

async function measureScrolling(page: Page): Promise<void> {
  const { elements: few } = await page.evaluate(scroll, 60);
  for (let offers = PAGE_SIZE; offers < OFFERS; offers += PAGE_SIZE) {
    await page.getByText('View more results').click();
    await page.getByTestId('LoadPageLoader').waitFor({ state: 'detached' });
    await page.evaluate(scroll, 600);
  }
  await page.evaluate(scroll, -600);
  const { elements, longTasks } = await page.evaluate(scroll, 60);
  report(`${OFFERS} offers scroll, longest task above 50 ms`, Math.max(0, ...longTasks), '0 for none');
  report(`Elements of the page while ${OFFERS} offers scroll`, elements, `${few} with ${PAGE_SIZE} offers`);
}

async function run(): Promise<void> {
  const sandbox = await startSandbox({ port: 0, webRoot: process.env.WEB_ROOT ?? 'dist/web' });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? 'chromium' });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
  const app = new App(page, sandbox.address);
  // The compiler wraps functions in a call that only this process knows.
  await page.addInitScript('globalThis.__name = (value) => value;');
  await page.addInitScript(watch);
  await app.configure({ [FirebaseRemoteConfigKeys.ShouldShowSignInScreenAtStartup]: false });
  await app.open();
  await find(page);
  await choosePlace(page, 'Origin', 'Rome');
  await choosePlace(page, 'Destination', 'Paris');

  const session = await page.context().newCDPSession(page);
  await setSpeed(session, SLOWDOWN);
  await measureSearches(page);
  await measureSorting(page);
  await measureTaps(page);
  await setSpeed(session, 1);
  await measureScrolling(page);
  await browser.close();
  await sandbox.close();
}

run().catch((error) => {
  console.error(error);
  process.exit(1);
});
