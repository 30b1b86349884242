import type { Query, Stay } from '../pages/stay';
import type { Deal, Hotel } from '../world/hotels';
import type { Rate } from './rates';

/** A hotel with all that can be booked there for a stay, the cheapest first. */
export interface Candidate {
  readonly hotel: Hotel;
  readonly stay: Stay;
  readonly rates: readonly Rate[];
}

/** A hotel at the price that a list shows. */
export interface Offer extends Omit<Candidate, 'rates'> {
  readonly rate: Rate;
}

type Section = (typeof sections)[number];
type Test = (hotel: Hotel, rate: Rate) => boolean;
/** An amount of euros in the currency of whoever asks. */
export type Convert = (euros: number) => number;

const sections = [
  'deals',
  'cancellation',
  'budget',
  'stars',
  'rating',
  'types',
  'facilities',
  'meals',
] as const;

/** From here on the app says "and more". */
const HIGHEST_BUDGET = 3000;
const BUDGET_STEP = 50;
const BANDS = 24;
const ANY_MEAL = '255';

const dealKeys: Readonly<Record<string, Deal>> = {
  flash_sales: 'flashSale',
  vmh: 'secret',
  selvane: 'member',
  filter_mobile_rates: 'appOnly',
};

const ratingClasses = [
  ['excellent', 87],
  ['verygood', 81],
  ['good', 75],
  ['pleasant', 60],
] as const;

const ratingClassOf = ({ rating }: Hotel) =>
  ratingClasses.find(([, least]) => Math.round(rating * 10) >= least)?.[0];

const listOf = (text: string | undefined) => (text ?? '').split(',').filter(Boolean);

/** What each section of the filters lets through. Choices of a section add up, except that facilities are all wanted. */
export function readFilters(query: Query, convert: Convert): Record<Section, Test> {
  const deals = Object.entries(dealKeys).flatMap(([key, deal]) => (query[key] === '1' ? [deal] : []));
  const [least = 0, most = 0] = listOf(query.budget ?? query.price).map(Number);
  const highest = most > 0 && most < HIGHEST_BUDGET ? most : Number.POSITIVE_INFINITY;
  const [stars, types, facilities, meals] = [
    query.hotel_stars,
    query.accomodation_type,
    query.accomodation_facilities,
    query.meal,
  ].map(listOf);
  const ratings = listOf(query.rating).map((name) => name.replace('-', ''));
  const isWanted = (chosen: readonly string[], value: string | number | undefined) =>
    chosen.length === 0 || chosen.includes(String(value));
  return {
    deals: ({ deal }) => deals.length === 0 || (deal !== undefined && deals.includes(deal)),
    cancellation: (_hotel, rate) => query.free_cancellation !== '1' || rate.lastDayToCancel !== undefined,
    budget: (_hotel, { price }) => convert(price) >= least && convert(price) <= highest,
    stars: (hotel) => isWanted(stars, hotel.stars),
    rating: (hotel) => isWanted(ratings, ratingClassOf(hotel)),
    types: ({ type }) => isWanted(types, type),
    facilities: (hotel) => facilities.every((wanted) => hotel.facilities.some((one) => one === wanted)),
    meals: (_hotel, { mealPlan }) => isWanted(meals, mealPlan),
  };
}

const ratesWithout = ({ hotel, rates }: Candidate, tests: Record<Section, Test>, left?: Section) =>
  rates.filter((rate) => sections.every((section) => section === left || tests[section](hotel, rate)));

/** Each hotel that fits, at its cheapest price that does. */
export function applyFilters(candidates: readonly Candidate[], tests: Record<Section, Test>): Offer[] {
  return candidates.flatMap((candidate) => {
    const [rate] = ratesWithout(candidate, tests);
    return rate ? [{ hotel: candidate.hotel, stay: candidate.stay, rate }] : [];
  });
}

/**
 * How many hotels each choice would leave. A section is counted under the choices of all others: under its own,
 * whatever isn't chosen would fall to 0.
 */
export function describeFilters(
  candidates: readonly Candidate[],
  tests: Record<Section, Test>,
  convert: Convert,
) {
  const count = (
    section: Section,
    valuesOf: (hotel: Hotel, rates: readonly Rate[]) => readonly unknown[],
  ) => {
    const counts: Record<string, number> = {};
    for (const candidate of candidates) {
      const rates = ratesWithout(candidate, tests, section);
      const values = rates.length > 0 ? valuesOf(candidate.hotel, rates) : [];
      for (const value of new Set(values.map(String))) {
        counts[value] = (counts[value] ?? 0) + 1;
      }
    }
    return counts;
  };
  const deals = count('deals', ({ deal }) => (deal ? [deal] : []));
  const cancellation = count('cancellation', (_hotel, rates) => [
    rates.some(({ lastDayToCancel }) => lastDayToCancel),
  ]);
  return {
    promotions: {
      flash_sales: deals.flashSale ?? 0,
      selvane: deals.member ?? 0,
      vmh: deals.secret ?? 0,
    },
    price: describePrices(
      candidates.flatMap((candidate) => {
        const [rate] = ratesWithout(candidate, tests, 'budget');
        return rate ? [convert(rate.price)] : [];
      }),
    ),
    accomodation_category: count('stars', ({ stars }) => [stars]),
    accomodation_rating: count('rating', (hotel) => [ratingClassOf(hotel) ?? 'poor']),
    accomodation_type: count('types', ({ type }) => [type]),
    accomodation_facilities: count('facilities', ({ facilities }) => facilities),
    accomodation_mealplan: count('meals', (_hotel, rates) => [
      ANY_MEAL,
      ...rates.map(({ mealPlan }) => mealPlan),
    ]),
    free_cancellation: cancellation.true ?? 0,
  };
}

/** The range of prices and how many hotels lie in each band of it; the last band holds all dearer ones. */
function describePrices(prices: readonly number[]) {
  if (prices.length === 0) {
    return { from: 0, to: HIGHEST_BUDGET, diagram: [] };
  }
  const from = Math.min(
    HIGHEST_BUDGET - BUDGET_STEP,
    Math.floor(Math.min(...prices) / BUDGET_STEP) * BUDGET_STEP,
  );
  const to = Math.max(
    from + BUDGET_STEP,
    Math.min(HIGHEST_BUDGET, Math.ceil(Math.max(...prices) / BUDGET_STEP) * BUDGET_STEP),
  );
  const diagram = Array.from({ length: BANDS }, () => 0);
  for (const price of prices) {
    const band = Math.floor(((price - from) / (to - from)) * BANDS);
    diagram[Math.max(0, Math.min(BANDS - 1, band))] += 1;
  }
  return { from, to, diagram };
}
