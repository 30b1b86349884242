import type { AttributionData } from '../../../platform/installAttribution';

const MAX_PARAM_LENGTH = 100;

/** The parameters of a query, or of an address that has one. Fails on a broken escape sequence. */
export function getDecodedUrlParams(value: unknown, maxLength: number): Record<string, string> {
  if (typeof value !== 'string' || !value.includes('=')) {
    return {};
  }
  const query = value.slice(value.indexOf('?') + 1);
  return Object.fromEntries(
    query.split('&').map((pair) => {
      const [name, ...rest] = pair.split('=');
      return [decodeURIComponent(name), decodeURIComponent(rest.join('=')).slice(0, maxLength)];
    }),
  );
}

/** All values of a record, and after them the parameters that some of them carry inside. */
export function splitAndDecodeUrlParams(
  data: AttributionData = {},
  decode = getDecodedUrlParams,
): AttributionData {
  let params = { ...data };
  try {
    for (const value of Object.values(data)) {
      params = { ...params, ...decode(value, MAX_PARAM_LENGTH) };
    }
  } catch {
    // What was decoded so far is better than nothing.
  }
  return params;
}
