import type { LanguageAndPlatformBusinessProfileRetriever } from '../../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { Currency } from '../../../../core/config/marketVocabulary';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';

export type HotelMarketOptions = {
  /** None in a market whose requests carry no currency. */
  currency?: Currency;
  /** The market's prices include taxes. */
  taxesIncluded: boolean;
};

export const _getHotelMarketOptions = (
  businessProfileRetriever: Pick<LanguageAndPlatformBusinessProfileRetriever, 'getCurrency'>,
): HotelMarketOptions => {
  const currency = businessProfileRetriever.getCurrency();
  return { currency, taxesIncluded: currency === Currency.GBP };
};

export type GetHotelMarketOptions = () => HotelMarketOptions;

export const getHotelMarketOptions: GetHotelMarketOptions = withDependencies(
  _getHotelMarketOptions,
  ServiceKeys.BusinessProfileRetriever,
);
