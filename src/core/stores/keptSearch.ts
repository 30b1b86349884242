import type { MonthsIndexTypes } from '../../features/search/model/searchVocabulary';
import { isRecord } from '../isRecord';
import { unixDateFormatter, unixDateGenerator } from '../services/dates/dateServices';
import { areRecords, type KeptForm, keptFields, keptIf, keptList, keptRecords } from './keptForm';

/**
 * Kept as a calendar day, which is the same day in every time zone. In use it is noon: the app may stay open on the way
 * to the next time zone, where midnight would be the day before. Earlier versions kept the unix seconds.
 */
const day: KeptForm = {
  write: (date) =>
    typeof date === 'number' && date > 0 ? unixDateFormatter.formatToYearMonthDayWithDash(date) : undefined,
  read(stored) {
    const date = typeof stored === 'string' ? unixDateGenerator.getNoon(stored) : stored;
    return Number.isFinite(date) ? date : undefined;
  },
};

const ANY_TIME = 0 satisfies MonthsIndexTypes;
const LAST_MONTH = 11 satisfies MonthsIndexTypes;
export const MONTHS_OF_YEAR = 12;

/** In use a month is a number that counts from the current one. Earlier versions kept that number. */
const month: KeptForm = {
  write: (index) =>
    typeof index === 'number' && index > ANY_TIME
      ? unixDateFormatter.formatToYearMonthWithDash(
          unixDateGenerator.addMonths(unixDateGenerator.now(), index - 1),
        )
      : index,
  read(stored) {
    const index = typeof stored === 'string' ? countMonthsUntil(stored) : stored;
    return typeof index === 'number' && index <= LAST_MONTH ? index : undefined;
  },
};

/** 1 for the current month, nothing for one that has passed. */
function countMonthsUntil(yearAndMonth: string): number | undefined {
  const now = unixDateGenerator.now();
  const [year, monthOfYear] = yearAndMonth.split('-').map(Number);
  const months = (year - unixDateGenerator.getYear(now)) * MONTHS_OF_YEAR;
  const index = months + monthOfYear - unixDateGenerator.getMonth(now);
  return index > ANY_TIME ? index : undefined;
}

const months = keptList(month);

const flexibleDates: KeptForm = {
  write: (dates) =>
    isRecord(dates)
      ? { ...dates, monthsIndexSelection: months.write?.(dates.monthsIndexSelection) }
      : undefined,
  read(stored) {
    if (!isRecord(stored)) {
      return undefined;
    }
    const kept = months.read(stored.monthsIndexSelection);
    const isAnyLeft = Array.isArray(kept) && kept.length > 0;
    return { ...stored, monthsIndexSelection: isAnyLeft ? kept : [ANY_TIME] };
  },
};

/** The months stay the same ones when others have passed. */
export function moveMonths(dates: unknown, passedMonths: number): unknown {
  const chosen = isRecord(dates) ? dates.monthsIndexSelection : undefined;
  if (!isRecord(dates) || !Array.isArray(chosen) || chosen[0] === ANY_TIME) {
    return dates;
  }
  const left = chosen.map((index) => index - passedMonths).filter((index) => index > ANY_TIME);
  return flexibleDates.read({ ...dates, monthsIndexSelection: left });
}

const isRoom = (stored: unknown) =>
  isRecord(stored) && typeof stored.adultsNumber === 'number' && areRecords(stored.children);

/** Known by its code. Whoever lists places needs its title and its airports. */
export const keptPlace: KeptForm = {
  read(stored) {
    if (!isRecord(stored) || typeof stored.code !== 'string') {
      return undefined;
    }
    const { code, displayTitle, children } = stored;
    return {
      ...stored,
      displayTitle: typeof displayTitle === 'string' ? displayTitle : code,
      children: keptPlaces.read(children) ?? [],
    };
  },
};
const keptPlaces = keptList(keptPlace);

const rooms = keptIf((stored) => Array.isArray(stored) && stored.length > 0 && stored.every(isRoom));
const days = keptFields({ departureDate: day, returnDate: day });

/**
 * What the search form holds, or the preferences of a product: all give the same names to the same things. A damaged
 * field counts as not set.
 */
export const keptSearch = keptFields({
  origin: keptPlace,
  destination: keptPlace,
  destinationCity: keptPlace,
  departureDate: day,
  returnDate: day,
  regularDates: { ...days, read: (stored) => days.read(stored) ?? {} },
  flexibleDates,
  travellers: rooms,
  rooms,
  adultsNumber: keptIf(Number.isInteger),
  children: keptRecords,
});
