import { isRecord } from '../isRecord';
import { unixDateGenerator } from '../services/dates/dateServices';
import type { Store } from './createStore';
import { MONTHS_OF_YEAR, moveMonths } from './keptSearch';

function countMonths(): number {
  const now = unixDateGenerator.now();
  return unixDateGenerator.getYear(now) * MONTHS_OF_YEAR + unixDateGenerator.getMonth(now);
}

const renewing = new Set<(passedMonths: number) => void>();
let currentMonth = countMonths();

/** In use a chosen month is a number that counts from the current one. In these fields it outlives the month's end. */
export function keepChosenMonths<S extends object, T extends Store<S>>(
  store: T & Store<S>,
  ...fields: (keyof S)[]
): T {
  renewing.add((passedMonths) => {
    const state = store.getState();
    const renewed = fields
      .map((field) => [field, renew(state[field], passedMonths)] as const)
      .filter(([field, value]) => value !== state[field]);
    if (renewed.length > 0) {
      store.setState(Object.fromEntries(renewed) as Partial<S>);
    }
  });
  return store;
}

/** For a search that a screen keeps itself. The listener gets what renews its months; returned is what ends it. */
export function onMonthsPassed(listener: (renewMonths: <T>(search: T) => T) => void): () => void {
  const tell = (passedMonths: number) => listener((search) => renew(search, passedMonths) as typeof search);
  renewing.add(tell);
  return () => {
    renewing.delete(tell);
  };
}

/** For dates that are being chosen: from now on the returned function counts their months from the then current one. */
export function rememberMonth(): <D extends object>(dates: D) => D {
  const month = countMonths();
  return (dates) => moveMonths(dates, countMonths() - month) as typeof dates;
}

/** Called whenever a new day may have begun. */
export function renewChosenMonths(): void {
  const passedMonths = countMonths() - currentMonth;
  currentMonth += passedMonths;
  if (passedMonths !== 0) {
    for (const renewStore of renewing) {
      renewStore(passedMonths);
    }
  }
}

/** What holds no chosen month stays the same record. */
function renew(value: unknown, passedMonths: number): unknown {
  if (Array.isArray(value)) {
    const list = value.map((entry) => renew(entry, passedMonths));
    return list.some((entry, index) => entry !== value[index]) ? list : value;
  }
  if (!isRecord(value)) {
    return value;
  }
  const entries = Object.entries(value).map(([name, entry]) => [
    name,
    name === 'flexibleDates' ? moveMonths(entry, passedMonths) : renew(entry, passedMonths),
  ]);
  return entries.some(([name, entry]) => entry !== value[name as string])
    ? Object.fromEntries(entries)
    : value;
}
