import type { LanguageAndCountryHelper } from '../../../../core/config/languageAndCountryHelper';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { UnixDateFormatter } from '../../../../core/services/dates/unixDateFormatter';
import type { AviqorPriceFormatter } from '../../../../core/services/price/aviqorPriceFormatter';
import type { PlaceholderText } from '../../tripRecords';
import { type LabelReply, type PlaceholderReply, PlaceholderTypeEnum } from '../tripReplies';

export type AdaptPlaceholders = (placeholders: LabelReply['placeholders']) => PlaceholderText['placeholders'];

/** A day is told as it is on the wall where it counts, whatever its time zone: "2027-03-05T23:00-05:00" is the 5th. */
const withoutOffset = (date: string) => date.replace(/(T.*?)(Z|[+-]\d\d:?\d\d)$/, '$1');

type Formatters = {
  dates: Pick<UnixDateFormatter, 'formatToDayMonthInWordsYear' | 'formatToMonthInWordsYear'>;
  prices: Pick<AviqorPriceFormatter, 'formatPrice'>;
  language: string;
};

function formatValue(placeholder: PlaceholderReply, { dates, prices, language }: Formatters): string {
  switch (placeholder.type) {
    case PlaceholderTypeEnum.DATE:
      return dates.formatToDayMonthInWordsYear(withoutOffset(String(placeholder.value)));
    case PlaceholderTypeEnum.YEAR_MONTH:
      return dates.formatToMonthInWordsYear(withoutOffset(String(placeholder.value)));
    case PlaceholderTypeEnum.MONEY:
      return prices.formatPrice(language, placeholder.value.currency, placeholder.value.value, 0);
    default:
      return String(placeholder.value);
  }
}

export function _adaptPlaceholdersForTripApiResponse(
  dates: Formatters['dates'],
  prices: Formatters['prices'],
  languageHelper: Pick<LanguageAndCountryHelper, 'getLanguage'>,
  placeholders: LabelReply['placeholders'],
): PlaceholderText['placeholders'] {
  const formatters = { dates, prices, language: languageHelper.getLanguage() };
  return Object.fromEntries(
    Object.entries(placeholders).map(([name, placeholder]) => [name, formatValue(placeholder, formatters)]),
  );
}

/** Writes the values that fill a text, as travellers read them. */
export const adaptPlaceholdersForTripApiResponse: AdaptPlaceholders = withDependencies(
  _adaptPlaceholdersForTripApiResponse,
  ServiceKeys.UnixDateFormatter,
  ServiceKeys.PriceFormatter,
  ServiceKeys.LanguageAndCountryHelper,
);

/** Labels come without the prefix that their keys have in the string tables. */
export const adaptLabel = (
  adaptPlaceholders: AdaptPlaceholders,
  prefix: string,
  { key, placeholders }: LabelReply,
): PlaceholderText => ({ key: `${prefix}${key}`, placeholders: adaptPlaceholders(placeholders) });
