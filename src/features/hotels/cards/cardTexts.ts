import { dateToUnixConverter, unixDateGeneratorUtc } from '../../../core/services/dates/dateServices';
import { CurrencyFormatter } from '../../../core/services/price/currencyFormatter';
import type { HotelCardsDictionary } from './hotelCardsDictionary';

const METRES_IN_KILOMETRE = 1000;
const DECIMALS = 2;

type Market = { lang?: string; country?: string };

/** Fills "{name}". Missing, empty and zero values leave nothing. */
export const replaceVar = (
  template: string,
  values: Readonly<Record<string, string | number | undefined>>,
): string =>
  template.replace(/\{([^{]+?)\}/g, (_placeholder, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] || '') : '',
  );

/** Texts that travellers read mark their values with "__name__". */
const replaceMarkers = (template: string, values: Parameters<typeof replaceVar>[1]) =>
  replaceVar(template.replace(/__(.+?)__/g, '{$1}'), values);

export const createLocale = ({ lang = 'en', country }: Market): string =>
  country ? `${lang.toLowerCase()}-${country.toUpperCase()}` : lang.toLowerCase();

export const decorateDateFormat = (text: string, lang?: string): string =>
  lang?.toLowerCase() === 'de' ? text.replace('Sept.', 'Sep.') : text;

/** Making a format takes a hundred times as long as using it, and every card has two dates. */
const dateFormats = new Map<string, Intl.DateTimeFormat>();

function getDateFormat(locale: string): Intl.DateTimeFormat {
  const known = dateFormats.get(locale);
  if (known) {
    return known;
  }
  // Travellers of the worldwide market read "12 Jun", as on every other screen, and not "Jun 12".
  const format = new Intl.DateTimeFormat(locale.replace('-ZZ', '-001'), {
    day: 'numeric',
    month: 'short',
    timeZone: 'UTC',
  });
  dateFormats.set(locale, format);
  return format;
}

/** A day that came as text, perhaps with a time, is the same day in every time zone. */
const readDay = (text?: string): number =>
  text ? dateToUnixConverter.convertFromFullDate(text) : Number.NaN;

/** "12 Jun" */
export function decorateShortDate({ d, lang, country }: Market & { d?: string }): string {
  const day = readDay(d);
  return Number.isNaN(day)
    ? ''
    : decorateDateFormat(getDateFormat(createLocale({ lang, country })).format(day * 1000), lang);
}

type CommonTexts = Pick<HotelCardsDictionary, 'common'>;

export function decorateNights(nights: number | undefined, { common }: CommonTexts): string {
  if (!nights) {
    return '';
  }
  return `${nights} ${nights === 1 ? common.night : common.nights}`;
}

export function decorateWaitingNights(
  from: string | undefined,
  to: string | undefined,
  dictionary: CommonTexts,
): string {
  return decorateNights(unixDateGeneratorUtc.getDaysInBetween(readDay(from), readDay(to)), dictionary);
}

/** "850 m", "1.1 km" */
export function decorateDistance(metres: number, template: string): string {
  const distance =
    metres < METRES_IN_KILOMETRE
      ? `${metres} m`
      : `${Math.round((metres / METRES_IN_KILOMETRE) * 10) / 10} km`;
  return replaceMarkers(template, { distance });
}

const mealPlans: Readonly<Record<number, 'BB' | 'HB' | 'FB' | 'AI' | undefined>> = {
  2: 'BB',
  3: 'HB',
  4: 'FB',
  5: 'AI',
};
const NO_MEALS = 1;

export const getMealPlan = (code: unknown, { common }: CommonTexts): string | undefined =>
  code === NO_MEALS ? '' : common[mealPlans[code as number] ?? 'RO'];

type Price = Market & { price: number | string; currency?: string; currencyDigits?: number };

export function formatPrice({
  price,
  currency = 'EUR',
  currencyDigits = DECIMALS,
  ...market
}: Price): string {
  const minimumFractionDigits = Number.isInteger(Number(price)) ? 0 : currencyDigits;
  return new CurrencyFormatter(createLocale(market), currency, { minimumFractionDigits }).formatNumber(price);
}

type Prices = { price: number; strikethrough: number };

export const decoratePlusTooltip = (
  { lang, country, currency }: Market & { currency?: string },
  template: string,
  { price, strikethrough }: Prices,
): string =>
  replaceMarkers(template, {
    discount: formatPrice({ price: strikethrough - price, lang, country, currency }),
  });
