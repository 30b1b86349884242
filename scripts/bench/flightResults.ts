import type { Page } from '@playwright/test';
import { find, flightCards } from '../../e2e/flightSearch';
import { median, megabytes, milliseconds, print, task } from './figures';
import { scrollToEnd } from './scrollToEnd';
import { measureMemory, slowDown } from './slowPage';

const RUNS = 5;
const OFFERS = 300;
const PAGE_SIZE = 15;
const ANSWER = '/v1/availability/';
const LIST = 'FlightResultsScreenFlatListTestID';
/** How long a finger stays on the glass. */
const TAP_MS = 80;

/** Those in view. The list draws further ones later, and then puts all of them in order in the page. */
const CARDS = [0, 1, 2].map((position) => `[data-testid="#${position}FlightResultsPressableTestID"]`);

/** From the answer to the first frame with other cards than before. */
async function timeNewCards(page: Page, change: () => Promise<void>): Promise<number> {
  const drawn = page.evaluate(
    ({ answer, cards }) => {
      const readCards = () => cards.map((card) => document.querySelector(card)?.ariaLabel).join('');
      const before = readCards();
      return window.notes
        .whenDrawn(() => !['', before].includes(readCards()))
        .then((time) => time - window.notes.answeredAt(answer));
    },
    { answer: ANSWER, cards: CARDS },
  );
  await change();
  return drawn;
}

async function timeSearches(page: Page): Promise<number[]> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    times.push(await timeNewCards(page, () => find(page)));
    if (run < RUNS - 1) {
      await page.getByRole('button', { name: 'Go back' }).last().click();
      await page.getByTestId('#0FlightResultsPressableTestID').waitFor({ state: 'detached' });
    }
  }
  return times;
}

async function timeSorting(page: Page): Promise<number[]> {
  const times: number[] = [];
  for (const order of ['Fastest', 'Cheapest', 'Fastest', 'Cheapest']) {
    const sort = async () => {
      await page.getByTestId('SortPill').click();
      await page.getByText(order, { exact: true }).last().click();
    };
    times.push(await timeNewCards(page, sort));
  }
  return times;
}

async function timeTaps(page: Page): Promise<number[]> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const effect = page.evaluate(() => window.notes.nextPress());
    await flightCards(page)
      .nth(run % 2)
      .click({ delay: TAP_MS });
    times.push(await effect);
    await page.getByRole('button', { name: 'Continue' }).waitFor();
    await page.getByTestId('ModalHeaderClosePressableTestID').last().click();
    await page.getByRole('button', { name: 'Continue' }).waitFor({ state: 'detached' });
  }
  return times;
}

async function showOffers(page: Page): Promise<void> {
  for (let offers = PAGE_SIZE; offers < OFFERS; offers += PAGE_SIZE) {
    await page.getByText('View more results').click();
    await page.getByTestId('LoadPageLoader').waitFor({ state: 'detached' });
    await scrollToEnd(page, LIST, 600);
  }
  await scrollToEnd(page, LIST, -600);
}

/** Expects the search form with its places chosen, on a slowed page. */
export async function measureFlightResults(page: Page): Promise<void> {
  const [firstSearch, ...searches] = await timeSearches(page);
  const sorting = await timeSorting(page);
  const taps = await timeTaps(page);

  await slowDown(page, 1);
  const few = await scrollToEnd(page, LIST, 60);
  await showOffers(page);
  const memory = await measureMemory(page);
  const many = await scrollToEnd(page, LIST, 60);
  const memoryAfterwards = await measureMemory(page);

  print('Flight results', [
    ['first search: from the answer to the cards', milliseconds(firstSearch), 'goal: 300 or less'],
    ['next searches', milliseconds(median(searches)), '300 or less'],
    ['another order', milliseconds(median(sorting)), '120 or less'],
    ['from a tap on a card to its effect', milliseconds(median(taps)), '100 or less'],
  ]);
  print(`${OFFERS} offers scroll at full speed`, [
    ['longest task', task(many.longestTask), 'goal: 50 or less'],
    ['elements of the page', String(many.elements), `${few.elements} with ${PAGE_SIZE} offers`],
    ['memory', megabytes(memoryAfterwards), `${megabytes(memory)} before`],
  ]);
}
