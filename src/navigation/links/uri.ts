import { parse, stringify } from 'qs';
import { isRecord } from '../../core/isRecord';
import type { LinkParameters } from './linkPathTypesKeys';

export const UriSeparator = { Query: '?', Scheme: '://', Path: '/' } as const;

type UriParts = { scheme?: string; domain?: string; path?: string; query: LinkParameters };

/** Days, codes and identifiers may look like numbers. */
const TEXTS = ['datefrom', 'dateto', 'voucher_code', 'searchId'];
const NUMBER = /^-?(?:0|[1-9]\d*)(?:\.\d+)?$/;

function parseText(text: string): unknown {
  if (text === 'true' || text === 'false') {
    return text === 'true';
  }
  // What is longer than a number can hold would come back changed.
  return NUMBER.test(text) && Number.isSafeInteger(Math.trunc(Number(text))) ? Number(text) : text;
}

/** Gives numbers and flags their type; a text with a leading zero stays a text. */
export function parseValue(value: unknown, name = ''): unknown {
  if (typeof value === 'string') {
    return TEXTS.includes(name) ? value : parseText(value);
  }
  if (Array.isArray(value)) {
    return value.map((item) => parseValue(item, name));
  }
  return isRecord(value) ? parseRecord(value) : value;
}

function parseRecord(record: LinkParameters): LinkParameters {
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, parseValue(value, name)]));
}

/**
 * Splits a link. A bare path counts its first segment as the domain. Dots and brackets in the names of the query are
 * nesting; names that every object has ("constructor") are left out.
 */
export function parseUri(text: string): UriParts {
  const [address, query] = text.split(UriSeparator.Query);
  const [first, second] = address.split(UriSeparator.Scheme);
  const [scheme, location] = second === undefined ? [undefined, first] : [first, second];
  const [domain, ...path] = location.split(UriSeparator.Path);
  return {
    scheme: scheme || undefined,
    domain: domain || undefined,
    path: path.join(UriSeparator.Path) || undefined,
    query: query === undefined ? {} : parseRecord(parse(query, { allowDots: true })),
  };
}

/** Writes a link that names no host. `parseUri` reads its query back. */
export function buildUri({ path = '', query }: { path?: string; query: object }): string {
  const options = { addQueryPrefix: true, allowDots: true, encodeValuesOnly: true, skipNulls: true };
  return `${path}${stringify(query, options)}`;
}

/** Lets a whole query travel as the value of one parameter. */
export const encodeQueryString = (text: string): string => encodeURIComponent(text);

/** A link's own reader may have decoded the parameter already. */
export function decodeQueryString(text = ''): string {
  if (text.includes(UriSeparator.Query)) {
    return text;
  }
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
