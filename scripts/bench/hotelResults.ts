import type { Page } from '@playwright/test';
import { find } from '../../e2e/flightSearch';
import { median, megabytes, milliseconds, print, task } from './figures';
import { scrollToEnd } from './scrollToEnd';
import { measureMemory, slowDown } from './slowPage';

const RUNS = 5;
const ANSWER = '/oss/mobile-app/';
const LIST = 'HotelResultsListContainer';
/** How long a finger stays on the glass. */
const TAP_MS = 80;

/** Those in view. The list draws further ones later, and then puts all of them in order in the page. */
const CARDS = [0, 1].map((position) => `[data-testid="HotelCard#${position}Clickable"]`);

/** From the last answer to the first frame with other cards than before. While placeholders cover the list, it has none. */
async function timeNewCards(page: Page, change: () => Promise<void>): Promise<number> {
  const drawn = page.evaluate(
    ({ answer, cards }) => {
      const readCards = () =>
        cards
          .map((card) => document.querySelector(card))
          .map((card) => (card?.closest('[aria-hidden="true"]') ? '' : card?.textContent))
          .join('');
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
      await page.getByTestId(LIST).waitFor({ state: 'detached' });
    }
  }
  return times;
}

async function timeSorting(page: Page): Promise<number[]> {
  const times: number[] = [];
  for (const order of ['Price (lowest first)', 'Top rated', 'Price (highest first)', 'Recommended']) {
    const sort = async () => {
      await page.getByTestId('SortPill').click();
      await page.getByText(order, { exact: true }).last().click();
    };
    times.push(await timeNewCards(page, sort));
  }
  return times;
}

/** The list comes back from under the filters. */
async function timeFiltering(page: Page): Promise<number[]> {
  const times: number[] = [];
  const classes = [5, 3, 4, 5, 3, 4, 5];
  for (const [run, stars] of classes.entries()) {
    const filter = async () => {
      await page.getByRole('button', { name: 'Filter' }).click();
      // Hotels of one class only, so that every choice brings other cards.
      for (const changed of [stars, ...classes.slice(0, run).slice(-1)]) {
        await page.getByRole('checkbox', { name: new RegExp(`^Stars: ${changed}`) }).click();
      }
      await page.getByRole('button', { name: /^Show \d+ results/ }).click();
    };
    times.push(await timeNewCards(page, filter));
  }
  return times;
}

async function timeTap(page: Page): Promise<number> {
  const effect = page.evaluate(() => window.notes.nextPress());
  await page.getByTestId('HotelCard#0Clickable').click({ delay: TAP_MS });
  return effect;
}

/** Expects the search form for hotels with a large city chosen, on a slowed page. */
export async function measureHotelResults(page: Page): Promise<void> {
  const [firstSearch, ...searches] = await timeSearches(page);
  const sorting = await timeSorting(page);
  const filtering = await timeFiltering(page);

  await slowDown(page, 1);
  // Every end of the list brings the next page, until there is none.
  const growing = await scrollToEnd(page, LIST, 60);
  await scrollToEnd(page, LIST, -600);
  const memory = await measureMemory(page);
  const many = await scrollToEnd(page, LIST, 60);
  const memoryAfterwards = await measureMemory(page);
  await scrollToEnd(page, LIST, -600);
  const tap = await timeTap(page);

  print('Hotel results', [
    ['first search: from the last answer to the cards', milliseconds(firstSearch), 'goal: 300 or less'],
    ['next searches', milliseconds(median(searches)), '300 or less'],
    ['another order', milliseconds(median(sorting)), '120 or less'],
    ['a filter', milliseconds(median(filtering)), '120 or less'],
    ['from a tap on a card to its effect, at full speed', milliseconds(tap), '100 or less'],
  ]);
  print('All hotels of a large city scroll at full speed', [
    ['longest task', task(many.longestTask), 'goal: 50 or less'],
    ['while further pages come', task(growing.longestTask), '50 or less'],
    ['elements of the page', String(many.elements), ''],
    ['memory', megabytes(memoryAfterwards), `${megabytes(memory)} before`],
  ]);
}
