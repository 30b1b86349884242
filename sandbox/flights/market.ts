import { businessProfiles } from '../../src/core/config/businessProfiles';
import { SecureSites } from '../../src/core/config/hosts';
import { AppCountry, Currency } from '../../src/core/config/marketVocabulary';
import { POUNDS_PER_EURO } from '../pages/site';
import { type Language, readLanguage } from '../world/languages';
import type { Cents } from './fares';

/** Where a search comes from. */
export interface Market {
  readonly language: Language;
  readonly currency: Currency;
  /** Address of the site on which flights are paid. */
  readonly secureSite: string;
}

/** An unknown profile is a traveller from anywhere. */
export function readMarket(businessProfile: string | undefined): Market {
  const profile =
    businessProfiles.find(({ flight, hotel, dp }) =>
      [flight, hotel, dp].some((code) => code === businessProfile),
    ) ?? businessProfiles[0];
  const { language, country, currency = Currency.EUR } = profile;
  const site = country === AppCountry.UnitedKingdom ? 'en-GB' : language;
  return {
    language: readLanguage(language),
    currency,
    secureSite: Object.entries(SecureSites).find(([key]) => key === site)?.[1] ?? SecureSites.en,
  };
}

const rateOf = ({ currency }: Market) => (currency === Currency.GBP ? POUNDS_PER_EURO : 1);

/** An amount of euro cents in the minor unit of the market. */
export const inMarket = (market: Market, cents: Cents) => ({
  currencyCode: market.currency,
  amountAsNumber: Math.round(cents * rateOf(market)),
  decimalDigits: 2,
});

/** The way back. */
export const toEuroCents = (market: Market, amount: number): Cents => Math.round(amount / rateOf(market));
