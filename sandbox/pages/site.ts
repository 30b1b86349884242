import type { FastifyRequest } from 'fastify';
import type { Account } from '../accounts';
import { accountOfToken } from '../identity/sessions';
import type { Sandbox } from '../state';
import type { Language } from '../world/languages';
import { type Texts, texts } from './texts';

const languagesOfSites: readonly (readonly [string, Language])[] = [
  ['vantoro-de', 'de'],
  ['vantoro-at', 'de'],
  ['vantoro-es', 'es'],
  ['vantoro-fr', 'fr'],
  ['vantoro-sejours', 'fr'],
  ['pellimar', 'it'],
  ['vantoro-pt', 'pt'],
];
export const POUNDS_PER_EURO = 0.86;

/** One of the brand's market sites, for one request. */
export interface Site {
  /** "www.vantoro-fr.example" */
  host: string;
  language: Language;
  locale: string;
  text: Texts;
  /** Inside the app, which has a header and a menu of its own. */
  isInApp: boolean;
  /** Whoever the app's login cookie belongs to. */
  account?: Account;
  /** An address on the brand's site for bookings. */
  secure: (path: string) => string;
  /** Amounts are in euros everywhere else. Without digits they are whole. */
  price: (euros: number, digits?: number) => string;
  currency: 'EUR' | 'GBP';
  amount: (euros: number, digits?: number) => number;
  /** The way back. */
  toEuros: (amount: number) => number;
  /** A calendar day, "2027-06-12". */
  day: (day: string, style?: 'short' | 'long') => string;
}

function readCookie(header: string | undefined, name: string): string | undefined {
  return header
    ?.split(/;\s*/)
    .map((pair) => pair.split('='))
    .find(([key]) => key === name)?.[1];
}

function moneyIn(
  currency: Site['currency'],
  locale: string,
): Pick<Site, 'currency' | 'amount' | 'toEuros' | 'price'> {
  const rate = currency === 'GBP' ? POUNDS_PER_EURO : 1;
  const amount = (euros: number, digits = 0) => Math.round(euros * rate * 10 ** digits) / 10 ** digits;
  return {
    currency,
    amount,
    toEuros: (own) => own / rate,
    price: (euros, digits = 0) =>
      new Intl.NumberFormat(locale, {
        style: 'currency',
        currency,
        minimumFractionDigits: digits,
        maximumFractionDigits: digits,
      }).format(amount(euros, digits)),
  };
}

/** The site with the prices of another one: what began in euros is paid in euros. */
export const withCurrency = (site: Site, currency: Site['currency']): Site => ({
  ...site,
  ...moneyIn(currency, site.locale),
});

/** A page that all markets share names its language itself. */
export function readSite(request: FastifyRequest, sandbox: Sandbox, ownLanguage?: Language): Site {
  const host = decodeURIComponent(request.url.split('/')[2]);
  const language = ownLanguage ?? languagesOfSites.find(([site]) => host.includes(site))?.[1] ?? 'en';
  const currency = host.includes('vantoro-uk') ? 'GBP' : 'EUR';
  const locale = language === 'en' ? 'en-GB' : language;
  // Inside the app a link leads to the real host; opened directly, everything lies below this machine's address.
  const base = request.headers['x-embedded'] ? 'https://' : '/~/';
  const secureHost = host.replace(/^[^.]+/, 'secure');
  return {
    host,
    language,
    locale,
    text: texts[language],
    isInApp: /[?&]headless=true/.test(request.url) || readCookie(request.headers.cookie, 'c_m_a') === 'true',
    account: accountOfToken(sandbox, readCookie(request.headers.cookie, 'kestAuthToken')),
    secure: (path) => `${base}${secureHost}${path}`,
    ...moneyIn(currency, locale),
    day: (day, style = 'short') =>
      new Intl.DateTimeFormat(locale, {
        weekday: style === 'long' ? 'short' : undefined,
        day: 'numeric',
        month: 'short',
        timeZone: 'UTC',
      }).format(new Date(`${day}T00:00:00Z`)),
  };
}
