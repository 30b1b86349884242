import { Country, Currency, LeisureType, SearchModes } from './vocabulary';

export const ITEMS_PER_PAGE = 20;

export const isString = (value: unknown): value is string => typeof value === 'string';
export const isNil = (value: unknown): value is null | undefined => value === undefined || value === null;
export const isNilString = (value: unknown): value is null | undefined | '' => isNil(value) || value === '';
export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
export const isValidDate = (value: unknown): value is Date =>
  value instanceof Date && !Number.isNaN(value.getTime());

const leisureCodes: readonly unknown[] = Object.values(LeisureType);
export const isLeisure = (code: unknown): code is LeisureType => leisureCodes.includes(code);

/** The month is 1 to 12. */
export const getLastDayOfMonth = ({ year, month }: { year: number; month: number }): number =>
  new Date(year, month, 0).getDate();

/** The day in the device's time zone. */
export function toYYYYMMDD(date?: Date | null): string | undefined {
  if (!date) {
    return undefined;
  }
  const [month, day] = [date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, '0'));
  return [String(date.getFullYear()).padStart(4, '0'), month, day].join('-');
}

export const areTaxesIncludedInPrice = (searchMode?: SearchModes, country?: string | null): boolean =>
  searchMode === SearchModes.HO && country === Country.GB;

export const normaliseCurrency = <C>(isEmployeeMode: boolean, currency: C) =>
  isEmployeeMode ? Currency.EUR : currency;

/** Where a page begins. What isn't a page counts as the first one. */
export function createOffsetFromPage(page?: number | string | null): number {
  const number = Number.parseInt(String(page), 10);
  return number > 1 ? (number - 1) * ITEMS_PER_PAGE : 0;
}

export type QueryValue = string | number | boolean | null | readonly QueryValue[];
export type Query = Readonly<Record<string, QueryValue>>;

export const removeUndefinedValues = (record: Readonly<Record<string, QueryValue | undefined>>): Query =>
  Object.fromEntries(
    Object.entries(record).filter((entry): entry is [string, QueryValue] => entry[1] !== undefined),
  );

function writeQueryValue(value: QueryValue): string {
  if (isString(value)) {
    // Commas separate the items of a list.
    return value.split(',').map(encodeURIComponent).join(',');
  }
  return Array.isArray(value) ? value.map(writeQueryValue).join(',') : String(value);
}

export const getQueryString = (query: Query): string =>
  Object.entries(query)
    .map(([key, value]) => `${key}=${writeQueryValue(value)}`)
    .join('&');
