type ParsedParams = Record<string, string>;

function parseParams(text: string | undefined, pairSeparator: string, valueSeparator: string): ParsedParams {
  const pairs = (text ?? '').split(pairSeparator).map((pair) => pair.split(valueSeparator));
  return Object.fromEntries(pairs.filter(([name, value]) => name && value));
}

/** Reads parameter lists as links carry them. Nothing is decoded. */
export const paramParserHelper = {
  /** Takes a whole link. Names without a value stay, with an empty text. */
  parseParamsAmpersandAndEqualEncoded(link?: string): ParsedParams {
    const query = link?.split('?')[1];
    if (!query) {
      return {};
    }
    return Object.fromEntries(
      query
        .split('&')
        .map((pair) => pair.split('='))
        .map(([name, value = '']) => [name, value]),
    );
  },

  parseParamsAmpersandAndColonEncoded: (text?: string) => parseParams(text, '&', ':'),
  parseParamsPipeAndEqualEncoded: (text?: string) => parseParams(text, '|', '='),
  parseParamsPipeAndPoundEncoded: (text?: string) => parseParams(text, '|', '£'),
};
